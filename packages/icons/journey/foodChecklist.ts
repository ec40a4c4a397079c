/*
 * Draws a clipboard with a checklist, and broccoli, a drumstick and a pepper in front of it.
 * Board, clip and pepper are given in the icon's own coordinates, while the other two foods are
 * drawn around the origin and then turned into place. The same outlines serve for the line around
 * the group, for the fills and for the black lines, so a changed outline stays consistent
 * throughout.
 */
import { blackLine, line } from '../paints'
import { groupOutline } from './groupOutline'
import { inTwoSizes } from './inTwoSizes'

const board = { x: 3.4, y: 5.4, width: 28.4, height: 31, rx: 2.3 }
const clipBase = { x: 10.4, y: 3.6, width: 14.4, height: 3.4, rx: 0.9 }
/**
 * Its open side lies at y 3.6, the upper edge of the clip's base, so both must move together.
 */
const clipTab = 'M12.4 3.6c.4-2 1.9-3 5.2-3s4.8 1 5.2 3z'

const crown =
  'M-5.07 1.5a1.85 1.85 0 0 1 .18-3.36 2.09 2.09 0 0 1 3.04-2.27 2.04 2.04 0 0 1 3.7 0 2.09 2.09 0 0 1 3.04 2.27 1.85 1.85 0 0 1 .18 3.36 2.06 2.06 0 0 1-2.79 2.49 2.51 2.51 0 0 1-4.56 0 2.06 2.06 0 0 1-2.79-2.49z'
const stem = 'M-2.4 2.5c.7 2 .8 4 .6 6.5 1 .7 2.6.7 3.6 0-.2-2.5-.1-4.5.6-6.5z'
/**
 * Used for the group's outline as well as for the broccoli, which keeps the two aligned.
 */
const broccoliPlace = 'translate(33.2 18.4) rotate(38)'

const meat =
  'M-6.2 0A6.1 6.1 0 0 1 0-6.2c4.5 0 6.5 4.4 10.5 4.8v2.8C6.5 1.8 4.5 6.2 0 6.2A6.1 6.1 0 0 1-6.2 0z'
/**
 * Starts at 9.5, while the meat ends at 10.5. The meat is drawn later and hides the joint.
 */
const bone = 'M9.5-1.1h3.2a1.5 1.5 0 1 1 2.2 1.1 1.5 1.5 0 1 1-2.2 1.1H9.5z'
const drumstickPlace = 'translate(33.8 30.8) rotate(53)'

const pepper =
  'M24 33.1c-1.6-1.3-4-1.4-5.6-.4-2.3 1.5-2.6 4.8-2.1 8.1.5 3 1.4 5.4 3.2 5.4 1 0 1.6-.5 2-1.3.5 1 1.4 1.6 2.5 1.6s2-.6 2.5-1.6c.4.8 1 1.3 2 1.3 1.8 0 2.7-2.4 3.2-5.4.5-3.3.2-6.6-2.1-8.1-1.6-1-4-.9-5.6.4z'

export const [FoodChecklistIcon, FoodChecklistIconLarge] = inTwoSizes(0.38, 73, 80, [
  groupOutline(0.76, [
    board,
    clipBase,
    clipTab,
    { d: stem + crown, transform: broccoliPlace },
    { d: meat + bone, transform: drumstickPlace },
    pepper,
  ]),

  { ...board, fill: '#F9FAFB', ...blackLine },
  { ...clipBase, fill: '#71757A' },
  { ...clipBase, width: 13.6, height: 2.6, fill: '#C1C5C9' },
  { ...clipBase, ...blackLine },
  { d: clipTab, fill: '#71757A' },
  { d: 'M12.4 3.1c.4-1.7 1.9-2.5 5.2-2.5 2.9 0 4.1.9 4.4 2.5z', fill: '#C1C5C9' },
  { d: clipTab, ...blackLine },

  {
    d: 'M6.2 10H10v3.8H6.2zM6.2 16.2H10V20H6.2zM6.2 22.4H10v3.8H6.2zM6.2 28.6H10v3.8H6.2z',
    fill: 'white',
    ...blackLine,
  },
  { d: 'M12.7 11.9h14.5M12.7 18.1h11.5M12.7 24.3h11M12.7 30.5h7', ...line('#8D949C', 1.1) },
  { d: 'M7 11.5l1.3 1.5L11 9.3M7 17.7l1.3 1.5 2.7-3.7M7 23.9l1.3 1.5 2.7-3.7', ...line('#009A44', 1.1) },

  {
    transform: broccoliPlace,
    shapes: [
      { d: stem, fill: '#93CC9D', ...blackLine },
      { d: crown, fill: '#009A44' },
      { d: crown, fill: '#00B567', transform: 'translate(-.8 0) scale(.87)' },
      {
        d: 'M-3.3-.6a1.5 1.5 0 0 1 2.7-.8M.2-2.6a1.5 1.5 0 0 1 2.6 1M-1.2 2a1.5 1.5 0 0 1 2.8-.4',
        ...line('#009A44', 0.6),
      },
      { d: crown, ...blackLine },
    ],
  },
  {
    transform: drumstickPlace,
    shapes: [
      { d: bone, fill: '#F2F2F2', ...blackLine },
      { d: meat, fill: '#DC653B' },
      { d: 'M0-6.2c4.5 0 6.5 4.4 10.5 4.8v2.8C6.5 1 4-4 0-6.2z', fill: '#B55330' },
      { d: 'M-4.2 1.5A4.4 4.4 0 0 1-1.8-4', ...line('#FD7D50', 1) },
      { d: meat, ...blackLine },
    ],
  },
  { d: pepper, fill: '#FF545C' },
  {
    d: 'M29.6 32.7c2.3 1.5 2.6 4.8 2.1 8.1-.5 3-1.4 5.4-3.2 5.4-1 0-1.6-.5-2-1.3 2.8-3.2 4-7.2 3.1-12.2z',
    fill: '#DE222F',
  },
  { d: 'M21.5 44.9c-1.3-3-1.4-6.5-.5-9.4', ...line('#DE222F', 0.6) },
  { d: 'M18.3 36.2c-.5 1.3-.5 2.8-.3 4.2', ...line('white', 0.8) },
  { d: pepper, ...blackLine },
  {
    d: 'M21.8 33.2c.4-.9 1.2-1.2 1.7-1.3 0-1.2-.3-2-1-2.8l1.7-.8c1 1 1.3 2.2 1.2 3.6.7.1 1.3.5 1.6 1.3-1 .8-1.9.4-2.7 1-.9-.6-1.7-.2-2.5-1z',
    fill: '#009A44',
    ...blackLine,
  },
])
