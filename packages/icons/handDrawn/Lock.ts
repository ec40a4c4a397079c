/*
 * Draws a padlock in lines.
 */
import { icon } from '../icon'
import { line } from '../paints'

/**
 * The bow starts and ends at y = 10.25, exactly on the top edge of the body.
 */
export const Lock = icon({
  surface: { viewBox: '0 0 24 24' },
  paint: line('currentColor'),
  shapes: [
    { x: 4.5, y: 10.25, width: 15, height: 11.5, rx: 2.5 },
    'M7.75 10.25V6.5a4.25 4.25 0 0 1 8.5 0v3.75',
    'M12 14.75v2.5',
  ],
  properties: { color: '#24262B', width: 24, height: 24, strokeWidth: 1.5 },
})
