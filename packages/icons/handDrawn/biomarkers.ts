/*
 * Draws the icons of health measurements in lines of `currentColor`. `twoTone` builds those with
 * two colours, which go to `icon` as properties beside the paint.
 */
import { box } from '../box'
import { icon, type Shape } from '../icon'
import { bathroomScale, bloodPressureMonitor } from '../motifs/biomarkerDevices'
import { medicalCross } from '../motifs/medicalCross'
import { currentLine, line } from '../paints'

const twoTone = (
  surface: ReturnType<typeof box>,
  color: string,
  secondColor: string,
  shapes: Shape[],
  strokeWidth = 2,
) => icon({ surface, paint: line('currentColor', strokeWidth), shapes, properties: { color, secondColor } })

const drop = 'M9 1.3c3.4 4.2 7.75 8.7 7.75 13.9a7.75 7.75 0 0 1-15.5 0C1.25 10 5.6 5.5 9 1.3z'

export const GlucoseIcon = twoTone(box(18, 24), '#FC8E87', '#FDD7DC', [drop])

export const KetonesIcon = twoTone(box(18, 24), '#23AFFF', '#E2F6FF', [drop])

export const BloodPressureIcon = twoTone(box(32, 32), '#9661B4', '#EFE7F4', bloodPressureMonitor)

export const WeightIcon = twoTone(box(32, 32), '#FF9500', '#FFEACC', bathroomScale)

/**
 * The outline of the head isn't closed, so no line crosses the neck at y = 24.
 */
export const SymptomsIcon = twoTone(
  box(24, 25),
  '#009C7A',
  '#C7EDD2',
  [
    'M5.5 24v-4.6A10.2 10.2 0 0 1 1 11C1 5.5 5.3 1 10.75 1c5.2 0 9.2 3.6 9.75 8.6l2.3 4.3c.3.6-.05 1.25-.7 1.25H20.5v3.1a2.25 2.25 0 0 1-2.25 2.25H15.5V24z',
    medicalCross(10.75, 10.75, 8),
  ],
  1.5,
)

/**
 * The line leaves its base at y = 12.5 and returns to it: 12.5 - 8 + 16 - 8.
 */
export const HeartbeatIcon = icon({
  surface: box(24, 24),
  paint: currentLine,
  shapes: ['M1 12.5h4.5l3-8 5.5 16 3.5-8H23'],
  properties: { color: '#9661B4' },
})

/**
 * The meter's outline stops at 8, 4.5 and at 15, 15.5, which keeps its upper right corner open for
 * the cross.
 */
export const MeterPlus = icon({
  surface: { width: 24, height: 24 },
  paint: line('currentColor', 2),
  shapes: [
    'M8 4.5H5a3 3 0 0 0-3 3V20a3 3 0 0 0 3 3h7a3 3 0 0 0 3-3v-4.5M2 17.5h13',
    medicalCross(17.5, 6.5, 11),
  ],
  properties: { color: '#009C7A' },
})
