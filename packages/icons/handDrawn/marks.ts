import { box } from '../box'
import { icon } from '../icon'
import { currentLine, dot, line, solid } from '../paints'

export const WarningIcon = icon({
  paint: currentLine,
  shapes: [
    'M10.3 3.9 2.2 18.1a2 2 0 0 0 1.7 3h16.2a2 2 0 0 0 1.7-3L13.7 3.9a2 2 0 0 0-3.4 0z',
    'M12 9v5',
    dot(12, 17.25),
  ],
  properties: { color: '#FF9500', ...box(24, 24) },
})

export const InfoIcon = icon({
  surface: { viewBox: '0 0 14 14' },
  paint: line('currentColor', 1),
  shapes: [{ cx: 7, cy: 7, r: 5.83 }, 'M7 7v2.75', { d: 'M7 4.5h.01', strokeWidth: 1.3 }],
  properties: { color: '#A8AEB6', width: 14, height: 14 },
})

export const ZMCheck = icon({
  surface: box(64, 64),
  paint: line('currentColor', 8),
  shapes: ['M11 34l14 14 28-31'],
  properties: { color: '#009C7A', style: undefined },
})

export const CheckmarkIcon = icon({
  surface: { viewBox: '0 0 24 25' },
  paint: currentLine,
  shapes: ['M3 13.5l6 6L21 6'],
  properties: { color: '#00AC47', width: 48, height: 50 },
})

export const ActiveCheckmarkPathIcon = icon({
  surface: { viewBox: '0 0 12 12' },
  shapes: [
    { cx: 6, cy: 6, r: 6, fill: '#00AC47' },
    { d: 'M3.4 6.2l1.8 1.8 3.4-3.8', ...line('white', 1.25) },
  ],
  properties: { width: 12, height: 12 },
})

export const InActiveCheckmarkPathIcon = icon({
  surface: box(12, 12),
  paint: line('#A8AEB6'),
  shapes: [{ cx: 6, cy: 6, r: 5.5 }],
})

export const CircleIcon = icon({
  surface: { viewBox: '0 0 12 12' },
  paint: solid,
  shapes: [{ cx: 6, cy: 6, r: 5 }],
  properties: { color: '#005234', width: 12, height: 12 },
})

export const RectangleBulletIcon = icon({
  surface: box(11, 11),
  paint: solid,
  shapes: [{ x: 0.5, y: 0.5, width: 10, height: 10 }],
  properties: { color: '#3A3D43' },
})

export const StageCircleNoFill = icon({
  surface: box(22, 22),
  shapes: [
    { cx: 11, cy: 11, r: 9.5, fill: '#D6D9DD', stroke: 'white', strokeWidth: 2 },
    { cx: 11, cy: 11, r: 6.5, fill: 'white' },
  ],
})

export const StageCircleBasicFill = icon({
  surface: box(18, 18),
  shapes: [{ cx: 9, cy: 9, r: 8, fill: '#226EAD', stroke: 'white', strokeWidth: 2 }],
})
