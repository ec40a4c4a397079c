/*
 * Asks about a week without readings and offers a button that opens the chat with the coach. The
 * biomarker's name is put into both texts as `kindOfData`.
 */
import { Button } from '@zelto/ui-kit/components/button/Button'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { type KitMessageDescriptor, kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { navigateTo } from '../../../navigation/router'
import { CHAT_SCREEN_ID } from '../../../navigation/screenIds'

/**
 * The message is already parsed: parts of type 0 are literal text, and a part of type 1 is
 * replaced by the value with that name. So `kindOfData` here must match the key passed with the
 * message below.
 */
const NO_DATA: KitMessageDescriptor = {
  id: 'jyBHWb',
  defaultMessage: [
    { type: 0, value: 'No ' },
    { type: 1, value: 'kindOfData' },
    { type: 0, value: ' data was available for this period. Is everything okay?' },
  ],
}
const QUESTIONS: KitMessageDescriptor = {
  id: 'nuBEw5',
  defaultMessage: [
    { type: 0, value: 'If tracking ' },
    { type: 1, value: 'kindOfData' },
    { type: 0, value: ' is part of your Zelto care plan, reach out to your coach with any questions.' },
  ],
}
const CHAT = kitMessage('0FT/sJ', 'Chat with your coach')

/** Shown for a week without readings of one kind. These texts exist only in English, and so does `kindOfData`. */
export const NoBiomarkerDataMessage = ({ kindOfData }: { kindOfData: string }) => (
  <Flex direction="column" gap={2} paddingBottom={3}>
    <BodyText size="large" text={[NO_DATA, { kindOfData }]} />
    <BodyText size="large" text={[QUESTIONS, { kindOfData }]} />
    <Button size="large" variant="outline" text={CHAT} onPress={() => navigateTo({ id: CHAT_SCREEN_ID })} />
  </Flex>
)
