import { Button } from '@zelto/components/buttons/Button'
import { PlusIconSmall } from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { ADD_BIOMARKER_MENU_ID, TODAY_SCREEN_ID } from '../../../navigation/screenIds'

const openMenu = () => {
  logClickEvent(ClickableElement.TodayAddAdditionalBiomarkersButton, getCommonProperties(TODAY_SCREEN_ID))
  navigateTo({ id: ADD_BIOMARKER_MENU_ID })
}

/** Opens a menu with the forms for all kinds of readings, also for those that the patient wasn't asked for. */
export const AddReadingButton = () => (
  <Button
    intent="secondary"
    appearance="outline"
    size="small"
    labelMessage={messages.add}
    iconBefore={<PlusIconSmall />}
    testID={tID('addBiomarker')}
    onPress={openMenu}
  />
)
