import { platformName } from '@zelto/platform/name'

/**
 * The style that doubles the thin line around a field while it has the focus or is wrong. An outline takes no room, so nothing moves.
 * A shadow wouldn't be drawn by browsers with forced colours.
 *
 * Only for browsers: when an outline appears on an iPhone, the text field moves into another native view (RCTViewComponentView), and
 * so loses the focus.
 */
export const fieldOutline = (color: string) =>
  platformName === 'web'
    ? ({ outlineStyle: 'solid', outlineWidth: 1, outlineOffset: 0, outlineColor: color } as const)
    : {}
