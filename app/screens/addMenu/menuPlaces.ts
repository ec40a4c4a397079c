import { Sizes } from '@zelto/theme/sizes'

const { ADDMENU_CLOSE_BUTTON_SIZE, ADDMENU_ITEM_HEIGHT, ADDMENU_ITEM_MARGIN, STATUS_BAR_HEIGHT } = Sizes

/** From the top of one item to the top of the next one. */
const USUAL_DISTANCE = ADDMENU_ITEM_HEIGHT + 5

/**
 * The places of the menu's items, the lowest item first, as distances from the top of the window. Each item moves from `start`,
 * below the window, to `end`. In a low window, the items are smaller and closer together, so that all of them are visible.
 */
export const menuPlaces = (itemCount: number, windowHeight: number) => {
  const lowestEnd = windowHeight - STATUS_BAR_HEIGHT - 2 * ADDMENU_CLOSE_BUTTON_SIZE - ADDMENU_ITEM_MARGIN
  const lowestStart = windowHeight + ADDMENU_ITEM_HEIGHT - ADDMENU_CLOSE_BUTTON_SIZE
  const availableDistance = (lowestEnd - ADDMENU_ITEM_MARGIN) / (itemCount - 1)
  const distance = Math.min(USUAL_DISTANCE, availableDistance)
  return {
    itemHeight: Math.min(ADDMENU_ITEM_HEIGHT, distance),
    places: Array.from({ length: itemCount }, (_, index) => ({
      start: lowestStart - (ADDMENU_ITEM_HEIGHT * index) / 2,
      end: lowestEnd - distance * index,
    })),
  }
}
