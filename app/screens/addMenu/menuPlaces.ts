import { Sizes } from '@zelto/theme/sizes'

const { ADDMENU_CLOSE_BUTTON_SIZE, ADDMENU_ITEM_HEIGHT, ADDMENU_ITEM_MARGIN, STATUS_BAR_HEIGHT } = Sizes

const STEP = ADDMENU_ITEM_HEIGHT + 5

/** How far the items are from the top of the window, from the lowest to the highest: at first, and when they are at rest. */
export const menuPlaces = (count: number, windowHeight: number) => {
  const lowest = windowHeight - STATUS_BAR_HEIGHT - 2 * ADDMENU_CLOSE_BUTTON_SIZE - ADDMENU_ITEM_MARGIN
  // In a low window the items move together, so that the highest is still in sight.
  const step = Math.min(STEP, (lowest - ADDMENU_ITEM_MARGIN) / (count - 1))
  return {
    itemHeight: Math.min(ADDMENU_ITEM_HEIGHT, step),
    places: Array.from({ length: count }, (_, index) => ({
      start:
        windowHeight + ADDMENU_ITEM_HEIGHT - ADDMENU_CLOSE_BUTTON_SIZE - (ADDMENU_ITEM_HEIGHT * index) / 2,
      end: lowest - step * index,
    })),
  }
}
