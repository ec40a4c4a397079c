/*
 * Draws the icons for appliances, drinks, cookware and tableware and collects them in one object
 * keyed by icon name. Simple entries pass a ready-made Lucide or Tabler outline to outline; the
 * rest are drawn here from paths and basic shapes. Things that appear in more than one icon, such
 * as a hob, a microwave body or a glass with a straw, are kept as arrays and spread into the call,
 * followed by whatever sets that icon apart. Two small functions cover the cases where only a
 * height or a side differs. Everything is built once, when the module loads.
 */
import { type Shape } from '@zelto/icons/icon'
import { dot } from '@zelto/icons/paints'
import { outline, placed } from '../drawing'
import { square } from '../frames'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

/** 5 by 6, in the middle of a vessel. */
const drop = (y: number) =>
  `M12 ${y - 3.25}c1.65 1.9 2.5 3 2.5 4.15a2.5 2.5 0 0 1-5 0c0-1.15.85-2.25 2.5-4.15z`

/**
 * The glass narrows evenly by 1.2 on each side, from 14 wide at y 7.5 to its rounded bottom at
 * 20.5, and z draws the left wall back to 5 7.5. The straw is a separate path that starts on the
 * rim at 13 7.5, so moving the rim means moving the straw as well. Both users put their own mark
 * inside: the juice icon a circle from 11.75 to 17.75, with a stalk starting exactly at its top,
 * and 'water-straw' a drop whose tip is at 14.25 - 3.25 = 11. A shallower glass would need both
 * marks moved.
 */
const glassWithStraw = ['M5 7.5h14l-1.2 11.3a2 2 0 0 1-2 1.7H8.2a2 2 0 0 1-2-1.7z', 'M13 7.5l1.25-4h3.5']

/** A glass that leans towards the other one. */
const clinkingGlass = (side: number): Shape => ({
  transform: `translate(${12 + 5 * side} 12.5) rotate(${-20 * side})`,
  shapes: ['M-2.5-6.5h5V-2a2.5 2.5 0 0 1-5 0zM0 .5v6M-2.25 6.5h4.5'],
})

/**
 * The body covers y 15.5 to 20.5, and the line and the dot both sit at 18, its middle. The pan and
 * the pot end at 13, which leaves a gap of 2.5 above the surface; raising the body would close it.
 * Spread this array into outline, since it mixes a rectangle, a path and a dot that each need to
 * be an argument. 'stove-gas-1' repeats the same rectangle with its own dots instead of using this
 * array, so a change of size here has to be made there too if the stoves are to keep matching.
 */
const hob = [{ x: 3, y: 15.5, width: 18, height: 5, rx: 2 }, 'M6.5 18H13', dot(17.5, 18)]

/**
 * The line at x 16 divides the body into a window, 2.5 to 16, and a panel, 16 to 21.5. The dots
 * stand at 18.75, the middle of the panel, and are 3.25 apart around 11.75, the middle of the
 * body's height. Whatever an icon adds belongs in the window: the waves run from 5.75 to 5.75 + 3
 * × 2.2 = 12.35, and the covered dish from 5.5 to 13.5. Moving the divider left would bring it
 * towards those marks. The feet start on the lower edge at 18.5, so they must follow if the height
 * changes.
 */
const microwave = [
  { x: 2.5, y: 5, width: 19, height: 13.5, rx: 2.5 },
  'M16 5v13.5M6 18.5v1.75M18 18.5v1.75',
  dot(18.75, 8.5),
  dot(18.75, 11.75),
  dot(18.75, 15),
]

/**
 * Rotated entries come in two kinds. The clinking glasses are drawn around 0 0, because their
 * rotate names no centre; they are turned first and then moved, so side 1 gives translate(17 12.5)
 * rotate(-20) and side -1 gives translate(7 12.5) rotate(20), tilting both rims inwards. The
 * others turn about 12 12 and are drawn upright or level. Their coordinates may reach the edges:
 * 'kitchenware-spatula-1' runs from y 0 to 24, but after 45 degrees its ends lie about 8.5 from
 * the middle on each axis, roughly 3.5 to 20.5.
 */
export const kitchen = {
  'appliances-fridge': outline(tabler.fridge),
  'appliances-fridge-double-door': outline(
    { x: 4, y: 2.75, width: 16, height: 18.5, rx: 2.5 },
    'M12 2.75v18.5M9.75 13v4M14.25 13v4',
    'M8 5.25v5M5.8 6.5l4.4 2.5M10.2 6.5 5.8 9',
  ),
  'appliances-microwave': outline(
    ...microwave,
    'M5.75 9.75q1.1-1.25 2.2 0t2.2 0 2.2 0M5.75 13.25q1.1-1.25 2.2 0t2.2 0 2.2 0',
  ),
  'appliances-microwave-1': outline(...microwave, 'M5.5 14.5h8M6.5 14.5a3 3 0 0 1 6 0M9.5 11.5v-1.25'),
  'appliances-oven': outline(tabler.cooker),
  'appliances-slow-cooker': outline(lucide.cookingPot),
  'appliances-stand-alone-mixer': outline(
    { x: 3.5, y: 3.5, width: 17, height: 5, rx: 2.5 },
    'M20.5 6v14.5H4M16.5 8.5v12',
    'M9 8.5v4',
    'M4.5 12.5h9v1.5a4.5 4.5 0 0 1-9 0zM9 18.5v2',
  ),
  'appliances-stove': outline(
    'M5 9V5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2zM3 9h18',
    dot(8.5, 6),
    dot(12, 6),
    dot(15.5, 6),
    { x: 8, y: 12, width: 8, height: 5.5, rx: 1.5 },
  ),
  'appliances-vitamix': outline(tabler.blender),
  'barbecue-grill': outline(tabler.grill),
  'beer-mug': outline(lucide.beer),
  'champagne-bottle': outline(
    'M10.25 5.5h3.5v3.25c0 2 2.75 2.75 2.75 6v4.5A1.75 1.75 0 0 1 14.75 21h-5.5a1.75 1.75 0 0 1-1.75-1.75v-4.5c0-3.25 2.75-4 2.75-6z',
    'M7.5 14.5h9M10.25 8h3.5',
    'M10.5 2.75h3',
    dot(6.75, 4.5),
    dot(17.25, 4.5),
    dot(5, 8),
    dot(19, 8),
  ),
  'champagne-cheers': outline(
    clinkingGlass(-1),
    clinkingGlass(1),
    'M12 2.75v2M8.75 3l.75 1.5M15.25 3l-.75 1.5',
  ),
  'champagne-glass': outline(tabler.glassChampagne),
  'chef-gear-apron': outline(
    'M8.5 8h7c0 2.5 1.5 4.5 4 5v5.5a2 2 0 0 1-2 2h-11a2 2 0 0 1-2-2V13c2.5-.5 4-2.5 4-5z',
    'M8.5 8V6.5a3.5 3.5 0 0 1 7 0V8',
    'M9 13.5h6v1.5a2 2 0 0 1-2 2h-2a2 2 0 0 1-2-2z',
  ),
  'chef-gear-gloves': outline(
    'M8.5 15.5 4.6 11.4a2.1 2.1 0 0 1 3.2-2.7l.7.8V7.5a4.75 4.75 0 0 1 9.5 0v8',
    { x: 7.25, y: 15.5, width: 12, height: 5, rx: 1.5 },
    placed(13.25, 9, 0.33, tabler.flame),
  ),
  'chef-gear-hat': outline(tabler.chefHat),
  'chef-gear-hat-1': outline(lucide.chefHat),
  'chef-gear-roller-whisk': outline(
    { x: 4.5, y: 7, width: 5, height: 10, rx: 1.5 },
    'M5.75 7V4.25a1.25 1.25 0 0 1 2.5 0V7M5.75 17v2.75a1.25 1.25 0 0 0 2.5 0V17',
    'M16.5 14.5c-2.5-2-4-4.75-4-7.5a4 4 0 0 1 8 0c0 2.75-1.5 5.5-4 7.5z',
    'M16.5 14.5c-1.25-2.5-1.75-5-1.75-7.5a1.75 4 0 0 1 3.5 0c0 2.5-.5 5-1.75 7.5zV21',
  ),
  'cocktail-glass-1': outline('M4.5 8.5h15a7.5 6.5 0 0 1-15 0zM12 15v5.75M8 20.75h8', 'M10 8.5 8.5 3H6', {
    cx: 15.5,
    cy: 5.25,
    r: 2.5,
  }),
  'cocktail-martini': outline(tabler.glassCocktail),
  'cocktail-shaker': outline(
    {
      transform: 'rotate(25 12 12)',
      shapes: [
        'M7 9.5h10l-1.2 10a2 2 0 0 1-2 1.75h-3.6a2 2 0 0 1-2-1.75z',
        'M7.5 9.5c0-2 1-3 2.5-3.75h4c1.5.75 2.5 1.75 2.5 3.75',
        'M10 5.75V3.5a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v2.25',
      ],
    },
    'M4 6.5a8 8 0 0 0-1 4M20 17.5a8 8 0 0 0 1-4',
  ),
  'coffee-cup': outline(tabler.mug),
  'coffee-cup-hot': outline(tabler.coffee),
  'coffee-filter': outline(
    'M5.5 3.5h13l-3.5 6.5h-6zM10 3.5l1 6.5M14 3.5 13 10M7 10h10',
    dot(12, 12.25),
    'M7.5 14.5h9v3.5a2.5 2.5 0 0 1-2.5 2.5h-4A2.5 2.5 0 0 1 7.5 18z',
    'M16.5 15.5h1a1.75 1.75 0 0 1 0 3.5h-1',
  ),
  'coffee-to-go': outline(
    'M5 7h14M6.5 7l.8-2.6a1.25 1.25 0 0 1 1.2-.9h7a1.25 1.25 0 0 1 1.2.9L17.5 7',
    'M6.5 7l1.2 12a1.75 1.75 0 0 0 1.7 1.5h5.2a1.75 1.75 0 0 0 1.7-1.5l1.2-12M6.9 10.75h10.2M7.4 16h9.2',
  ),
  'kitchenware-ladle-1': outline(tabler.ladle),
  'kitchenware-roller': outline({
    transform: 'rotate(-45 12 12)',
    shapes: [
      { x: 5.5, y: 8.75, width: 13, height: 6.5, rx: 2 },
      'M5.5 10.75H2a1.25 1.25 0 0 0 0 2.5h3.5M18.5 10.75H22a1.25 1.25 0 0 1 0 2.5h-3.5',
    ],
  }),
  'kitchenware-scooper-1': outline(
    'M2.75 9.5H14.5a5.9 5.9 0 0 1-11.75 0z',
    'M4 9.5a4.65 4.65 0 0 1 9.25 0',
    'M13.5 12.5l1.25-1 6 5a1.6 1.6 0 0 1-2 2.5l-6.25-4.5',
  ),
  'kitchenware-spatula-1': outline({
    transform: 'rotate(45 12 12)',
    shapes: [
      'M7.75 0h8.5l-1 9h-6.5z',
      'M10.75 2.75v3.5M13.25 2.75v3.5M12 9v5',
      { x: 10.5, y: 14, width: 3, height: 10, rx: 1.5 },
    ],
  }),
  'kitchenware-spatula-scraper': outline({
    transform: 'rotate(45 12 12)',
    shapes: [
      'M8.5 7.5v-5a2 2 0 0 1 2-2h1a4 4 0 0 1 4 4v3a2 2 0 0 1-2 2h-3a2 2 0 0 1-2-2z',
      'M12 9.5v4.5',
      { x: 10.5, y: 14, width: 3, height: 10, rx: 1.5 },
    ],
  }),
  'kitchenware-whisk': outline(tabler.whisk),
  knife: outline({
    transform: 'rotate(45 12 12)',
    shapes: [
      'M14 10.5H.25c1 4 4.25 7 8.75 7h5z',
      'M14 10.5h8a2 2 0 0 1 0 4h-8',
      dot(17, 12.5),
      dot(20.75, 12.5),
    ],
  }),
  'knife-1': outline(tabler.slice),
  'milk-can': outline(
    'M8 3.25h8V6H8z',
    'M9.25 6v1.75C6.75 8.75 5.75 10.5 5.75 13v6a1.75 1.75 0 0 0 1.75 1.75h9A1.75 1.75 0 0 0 18.25 19v-6c0-2.5-1-4.25-3.5-5.25V6',
    'M5.75 10.25H3.5v4h2.25M18.25 10.25h2.25v4h-2.25',
    drop(14.5),
  ),
  'milk-carton': outline(
    'M4 10.5v8.5A1.75 1.75 0 0 0 5.75 20.75h12.5A1.75 1.75 0 0 0 20 19v-8.5L17 6H7z',
    'M4 10.5h10v10.25M14 10.5 17 6M7 6V3.25h10V6',
  ),
  'restaurant-dishes': outline(
    'M7 4h10v1.5a4.5 4.5 0 0 1-4.5 4.5h-1A4.5 4.5 0 0 1 7 5.5z',
    'M3 12.25h18a5.5 4 0 0 1-5 3.5H8a5.5 4 0 0 1-5-3.5z',
    'M3.5 17a5.5 4 0 0 0 4.5 2.5h8a5.5 4 0 0 0 4.5-2.5',
  ),
  'restaurant-eating-set': outline(
    'M3 4v3.5a2.25 2.25 0 0 0 4.5 0V4M5.25 4v16',
    'M12.75 20V4c-1.75 1.75-2.5 4.5-2.5 9h2.5',
    { cx: 18.25, cy: 7.5, rx: 2.5, ry: 3.5 },
    'M18.25 11v9',
  ),
  'restaurant-fork-knife': outline(tabler.toolsKitchen2),
  'restaurant-fork-spoon': outline(tabler.toolsKitchen3),
  'restaurant-menu': outline(
    { x: 4.5, y: 2.75, width: 15, height: 18.5, rx: 2.5 },
    'M8 10.75h8M8.75 10.75a3.25 3.25 0 0 1 6.5 0',
    dot(12, 6),
    'M8.5 14.25h7M8.5 17.25h7',
  ),
  'soft-drinks-can-coffee': outline('M7.5 3h9L18 5.5v13L16.5 21h-9L6 18.5v-13zM6 5.5h12M6 18.5h12', {
    transform: 'rotate(30 12 12)',
    shapes: [{ cx: 12, cy: 12, rx: 3, ry: 4 }, 'M12 8c-1.25 1.5-1.25 2.5 0 4s1.25 2.5 0 4'],
  }),
  'soft-drinks-glass': outline(lucide.cupSoda),
  'soft-drinks-juice': outline(
    ...glassWithStraw,
    { cx: 12, cy: 14.75, r: 3 },
    'M12 11.75c0-1.25.75-1.75 2-1.75',
  ),
  'soft-drinks-milk': outline(lucide.milk),
  'spirits-glass': outline(
    'M4.5 4.5h15l-1.25 14.2a2 2 0 0 1-2 1.8h-8.5a2 2 0 0 1-2-1.8z',
    'M5.1 9.5h13.8',
    { x: 8, y: 12.5, width: 4.25, height: 4.25, rx: 1, transform: 'rotate(-15 10 14.5)' },
    'M14.75 13l1.75 1.5',
  ),
  'stove-gas-1': outline(
    { x: 3, y: 15.5, width: 18, height: 5, rx: 2 },
    dot(7.5, 18),
    dot(12, 18),
    dot(16.5, 18),
    'M5.5 15.5V13H3M18.5 15.5V13H21',
    placed(12, 8.4, 0.58, tabler.flame),
  ),
  'stove-induction': outline(
    square,
    { cx: 8.25, cy: 8, r: 2.5 },
    { cx: 15.5, cy: 7.5, r: 1.75 },
    { cx: 8.25, cy: 14, r: 1.75 },
    { cx: 15.5, cy: 13.5, r: 2.5 },
    dot(10.5, 17.75),
    dot(13.5, 17.75),
  ),
  'stove-induction-pan': outline(...hob, 'M3 7.5h11.5V11a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM14.5 8.5 21 6.5'),
  'stove-induction-pot': outline(
    ...hob,
    'M6 6h12v5a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2zM6 8H3.5M18 8h2.5M10.5 3.5h3',
  ),
  'tea-cup': outline(
    'M3 4.5h13.5V11a5.5 5.5 0 0 1-5.5 5.5H8.5A5.5 5.5 0 0 1 3 11z',
    'M16.5 6.5h1.25a3 3 0 0 1 0 6h-1.5M3 20h13.5',
    'M8.5 4.5v3.25l2 1.75v3.25h-4V9.5z',
  ),
  'tea-kettle': outline(
    'M8 9.5h8c1.25 1.2 2 2.75 2 4.75a6.5 6.5 0 0 1-3 5.75H9a6.5 6.5 0 0 1-3-5.75c0-2 .75-3.55 2-4.75z',
    'M8 9.5a4 3.25 0 0 1 8 0',
    dot(12, 4),
    'M6.5 17.25c-3-.75-2-4.5-3.75-6.75h3.5',
    'M17.5 11.5h1a2.75 2.75 0 0 1 0 5.5h-1.25',
  ),
  'tea-kettle-1': outline(
    'M6.25 20.5h11.5a1.75 1.75 0 0 0 1.7-2.2L17.5 11h-11l-1.95 7.3a1.75 1.75 0 0 0 1.7 2.2z',
    'M5.6 14.5 2.5 10.25',
    'M7 11a5 7 0 0 1 10 0M12 11V9.25',
  ),
  'tools-kitchen-scale': outline(
    'M4 3.5h16c0 2.5-2 4-4.5 4h-7c-2.5 0-4.5-1.5-4.5-4zM12 7.5V10',
    'M7.8 10h8.4a2 2 0 0 1 2 1.7l1 6.5a2 2 0 0 1-2 2.3H6.8a2 2 0 0 1-2-2.3l1-6.5a2 2 0 0 1 2-1.7z',
    { cx: 12, cy: 15.25, r: 3 },
    'M12 15.25l1-1',
  ),
  'tools-kitchen-scale-1': outline(
    { x: 3, y: 14.75, width: 18, height: 6, rx: 2 },
    'M9 17.75h6M7 12.25h10M12 12.25v2.5',
    'M12 5.25c-1.25-1-4.25-.75-4.25 2 0 1.75 1.5 3 2.5 3 .75 0 1.1-.25 1.75-.25s1 .25 1.75.25c1 0 2.5-1.25 2.5-3 0-2.75-3-3-4.25-2zc0-1.5.75-2.25 2-2.25',
  ),
  'tools-kitchen-serving-dome': outline(
    'M3.75 16.5a8.25 8.25 0 0 1 16.5 0z',
    'M2.5 20h19',
    { cx: 12, cy: 6.25, r: 1.75 },
    'M7.5 13.5a4.75 4.75 0 0 1 2.75-2.25',
  ),
  'water-bottle-1': outline(tabler.bottle),
  'water-glass': outline('M5 3.5h14l-1.3 15.2a2 2 0 0 1-2 1.8H8.3a2 2 0 0 1-2-1.8z', drop(12.5)),
  'water-glass-1': outline(
    'M6 3h12l-1 16.2a2 2 0 0 1-2 1.8H9a2 2 0 0 1-2-1.8z',
    'M6.5 9.5q2.75-1.75 5.5 0t5.5 0',
    dot(10, 14),
    dot(13.5, 17),
    dot(14, 13),
  ),
  'water-glass-2': outline(lucide.glassWater),
  'water-pitcher': outline(
    'M3.5 4H16l1 14a2.5 2.5 0 0 1-2.5 2.5h-6A2.5 2.5 0 0 1 6 18L7 8z',
    'M16.3 7.5H18a2.5 2.5 0 0 1 2.5 2.5v2.5a3 3 0 0 1-3 3h-.7',
    'M6.6 12c1.75-1.25 3.3-1.25 5 0s3.3 1.25 5 0',
  ),
  'water-straw': outline(...glassWithStraw, drop(14.25)),
  'wine-barrel-1': outline(
    'M7.25 3.25h9.5q3 8.75 0 17.5h-9.5q-3-8.75 0-17.5z',
    'M6.2 7.25h11.6M6.2 16.75h11.6',
    { cx: 12, cy: 12, r: 1.5 },
  ),
  'wine-glass': outline(lucide.wine),
}
