import { captureMessage } from '@zelto/platform/crashReporter'
import { AppText } from '@zelto/theme/AppText'
import { lookupTable } from '@zelto/theme/lookupTable'
import { Sizes } from '@zelto/theme/sizes'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type StructuredChatAction } from '@zelto/wire/structuredChat'
import { type ReactNode, useContext, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import {
  sendStructuredChatMessage,
  type StructuredChatAnswer,
} from '../../../actions/structuredChat/sendStructuredChatMessage'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { isElementSelected } from '../../../components/chat/isElementSelected'
import { navigateToLink } from '../../../navigation/navigateToLink'
import { navigateTo } from '../../../navigation/router'
import { CHAT_SCREEN_ID, STRUCTURED_CHAT_MODAL_ID } from '../../../navigation/screenIds'
import { type AsyncAction } from '../../../store/actions'
import { useDispatch } from '../../../store/hooks'
import { selectCurrentFlowName } from '../../../store/slices/structuredChat'
import { QuickReply } from './QuickReply'
import { StructuredChatRowContext, StructuredChatSelectedContext } from './StructuredChatRowContext'

interface ActionKind {
  element: string
  /** What is sent back to the conversation. Only one answer of a row counts. */
  answer?: (action: StructuredChatAction, inputs: Record<string, string>) => StructuredChatAnswer
  opensUrl?: boolean
}

const ACTION_KINDS = lookupTable<Partial<Record<string, ActionKind>>>({
  imBack: { element: ClickableElement.ActionImBack, answer: ({ title }) => ({ text: title }) },
  'Action.Submit': {
    element: ClickableElement.ActionSubmit,
    answer: ({ data }, inputs) => ({ value: { ...data, ...inputs } }),
  },
  'Action.OpenUrl': { element: ClickableElement.ActionOpenUrl, opensUrl: true },
  'Action.SubmitOpenUrl': {
    element: ClickableElement.ActionSubmitOpenUrl,
    answer: (_, inputs) => ({ value: inputs }),
    opensUrl: true,
  },
})

/** The person's message to the care team begins with where it comes from. */
const handOverToCareTeam: AsyncAction = (_, getState) => {
  const body = `{From Quick Answers} ${selectCurrentFlowName(getState()) ?? ''}`
  navigateTo({ id: CHAT_SCREEN_ID, passProps: { body } })
}

const styles = StyleSheet.create({
  title: { minHeight: Sizes.BTN_MIN_HEIGHT, justifyContent: 'center' },
  notChosen: { opacity: 0.5 },
  titleText: { textAlign: 'right', textDecorationLine: 'underline' },
})

interface Props {
  action: StructuredChatAction
  /** Its place in the row. Without one, pressing it isn't a choice. */
  index?: number
  /** What is pressed, unless the action has a title of its own. */
  children?: ReactNode
}

const KnownAction = ({ action, kind, index, children }: Props & { kind: ActionKind }) => {
  const dispatch = useDispatch()
  const { conversation, choice, choose, inputs } = useContext(StructuredChatRowContext)
  const { type, title, url } = action
  const { element, answer, opensUrl } = kind
  const isSelected = answer && isElementSelected(choice, index)
  const press = useSinglePress(() => {
    logClickEvent(element, {
      ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID, opensUrl ? url : undefined),
      ...(answer && { label: title }),
      ...(opensUrl && { type: 'link' }),
    })
    if (answer) {
      void dispatch(sendStructuredChatMessage(answer(action, inputs), conversation))
      choose(index === undefined ? {} : { selectedIndex: index })
    }
    if (!opensUrl || !url) return
    if (answer && url === CHAT_SCREEN_ID) dispatch(handOverToCareTeam)
    else navigateToLink(url)
  })
  const ownTitle = answer && title
  if (!ownTitle && !children) return null
  const target = { disabled: isSelected !== undefined, onPress: press }
  if (type === 'imBack')
    return (
      <QuickReply {...target} isSelected={isSelected}>
        {title}
      </QuickReply>
    )
  return (
    <PressTarget
      {...target}
      accessibilityRole={answer ? 'button' : 'link'}
      aria-pressed={isSelected}
      pressedOpacity={0.5}
      style={[ownTitle ? styles.title : undefined, isSelected === false && styles.notChosen]}
    >
      <StructuredChatSelectedContext.Provider value={isSelected}>
        {ownTitle ? (
          <AppText color={isSelected ? 'oxygenBlue700' : undefined} style={styles.titleText}>
            {title}
          </AppText>
        ) : (
          children
        )}
      </StructuredChatSelectedContext.Provider>
    </PressTarget>
  )
}

const UnknownAction = ({ type }: { type: string }) => {
  useEffect(
    () => captureMessage('Invalid structured chat action', { level: 'info', extra: { type } }),
    [type],
  )
  return null
}

/** What can be pressed in a row: a quick reply, an action of a card, or an element of a card. */
export const StructuredChatActionFactory = (props: Props) => {
  const { type } = props.action
  const kind = ACTION_KINDS[type]
  return kind ? <KnownAction {...props} kind={kind} /> : <UnknownAction type={type} />
}
