import { icon } from '../icon'

export const EmptyPlate = icon({
  surface: { viewBox: '0 0 312 200' },
  shapes: [
    // The cloth with its stripes.
    { x: 4, y: 12, width: 304, height: 176, rx: 14, fill: '#A77DC3' },
    { x: 4, y: 36, width: 304, height: 14, fill: '#B086CA' },
    { x: 4, y: 56, width: 304, height: 5, fill: '#B48ACE' },
    { x: 4, y: 150, width: 304, height: 14, fill: '#9E74BB' },
    { x: 4, y: 139, width: 304, height: 5, fill: '#996FB7' },
    // The plate and its shadow.
    { cx: 138, cy: 106, r: 80, fill: '#9B71B8' },
    { cx: 134, cy: 100, r: 80, fill: '#D6C8D0' },
    { cx: 134, cy: 100, r: 55, fill: '#B48ACE' },
    { cx: 136, cy: 102, r: 52, fill: '#D6C8D0' },
    {
      d: 'M93 92a43 43 0 0 1 30-33',
      fill: 'none',
      stroke: '#AC82C7',
      strokeWidth: 4,
      strokeLinecap: 'round',
    },
    // The fork and the knife.
    {
      d: 'M230 38a2.5 2.5 0 0 1 5 0v26h4V38a2.5 2.5 0 0 1 5 0v26h4V38a2.5 2.5 0 0 1 5 0v32a11.5 11.5 0 0 1-7 10.6V160a4.5 4.5 0 0 1-9 0V80.6a11.5 11.5 0 0 1-7-10.6z',
      fill: '#205982',
    },
    { d: 'M271 36c9 5 14 22 14 44v22a4 4 0 0 1-4 4h-1v54a4.5 4.5 0 0 1-9 0z', fill: '#235F88' },
  ],
  properties: { width: 312, height: 200 },
})
