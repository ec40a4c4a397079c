import { useMessageText } from '@zelto/components/text/useMessageText'
import { animationDuration } from '@zelto/platform/animationDuration'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { useTransition } from '@zelto/platform/transition'
import { Animation } from '@zelto/theme/animation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import FooterBar from '../../components/layout/FooterBar'
import FullscreenOverlay from '../../components/layout/FullscreenOverlay'
import { STRUCTURED_CHAT_MODAL_ID } from '../../navigation/screenIds'
import { TopicsList } from '../coaching/answers/TopicsList'

/** How far the sheet rises when it opens. */
const RISE = 20

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 0, paddingVertical: 0 },
  foot: { backgroundColor: Colors.white },
  button: {
    flex: 1,
    minHeight: Sizes.BTN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Space[3],
  },
  label: { textAlign: 'center', marginHorizontal: Space[4] },
  window: { flex: 1, justifyContent: 'flex-end' },
  closing: { pointerEvents: 'none' },
  outside: { flex: 1, minHeight: Sizes.NAVIGATION_BAR_HEIGHT_FIXED },
  sheet: {
    flexShrink: 1,
    backgroundColor: Colors.white,
    borderTopLeftRadius: Sizes.CARD_RADIUS,
    borderTopRightRadius: Sizes.CARD_RADIUS,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.2)',
  },
  title: {
    paddingVertical: Space[5],
    textAlign: 'center',
    color: Colors.carbonGray700,
    borderBottomWidth: 1,
    borderBottomColor: Theme.borderLight,
  },
})

interface BarProps {
  isOpen?: boolean
  isDisabled?: boolean
  onPress: () => void
}

const Bar = ({ isOpen = false, isDisabled = false, onPress }: BarProps) => (
  <FooterBar style={styles.bar}>
    <PressTarget
      disabled={isDisabled}
      aria-expanded={isOpen}
      pressedOpacity={0.5}
      onPress={onPress}
      style={styles.button}
    >
      <AppText
        bold
        color={isDisabled ? 'carbonGray500' : 'oxygenBlue700'}
        message={isOpen ? messages.close : messages.structuredChatStart}
        style={styles.label}
      />
    </PressTarget>
  </FooterBar>
)

interface WindowProps {
  isOpen: boolean
  onClose: () => void
  topics: StructuredChatTopic[]
  onSelect: (flowCode: string) => void
}

const TopicsWindow = ({ isOpen, onClose, topics, onSelect }: WindowProps) => {
  const { right, bottom, left } = useSafeAreaInsets()
  const duration = animationDuration(Animation.ANIM_DURATION_DEFAULT)
  const closed = { opacity: 0, y: RISE }
  const backdrop = useTransition({ opacity: isOpen ? 1 : 0 }, duration, { opacity: 0 })
  const sheet = useTransition(isOpen ? { opacity: 1, y: 0 } : closed, duration, closed)
  // Keys and screen readers close it by the button.
  const closesOnTap = { onStartShouldSetResponder: () => true, onResponderRelease: onClose }
  return (
    <View style={[styles.window, !isOpen && styles.closing]}>
      <Animated.View style={[StyleSheet.absoluteFill, backdrop]}>
        <FullscreenOverlay tint="dim" opacity={1} />
      </Animated.View>
      <View {...closesOnTap} style={styles.outside} />
      <Animated.View style={[styles.sheet, { paddingRight: right, paddingLeft: left }, sheet]}>
        <View {...closesOnTap}>
          <AppText type="h3" message={messages.structuredChatSelectTopic} style={styles.title} />
        </View>
        <ScrollView>
          <TopicsList topics={topics} handleOnTopicSelect={onSelect} />
        </ScrollView>
      </Animated.View>
      <View style={[styles.foot, { paddingBottom: bottom }]}>
        <Bar isOpen onPress={onClose} />
      </View>
    </View>
  )
}

interface Props {
  topics: StructuredChatTopic[]
  isDisabled: boolean
  startConversation: (flowCode: string) => void
}

/** The button that starts a session, and the sheet in which its topic is selected. */
export const TopicsSheet = ({ topics, isDisabled, startConversation }: Props) => {
  const [isOpen, setOpen] = useState(false)
  /** It stays until the sheet has gone down. */
  const [hasWindow, setHasWindow] = useState(false)
  const title = useMessageText(messages.structuredChatSelectTopic)
  useTimeout(
    () => setHasWindow(false),
    hasWindow && !isOpen ? animationDuration(Animation.ANIM_DURATION_DEFAULT) : null,
  )
  const log = (element: string, label: string) =>
    logClickEvent(element, { ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID), label })
  const toggle = (willOpen: boolean) => {
    setOpen(willOpen)
    if (willOpen) setHasWindow(true)
    log(ClickableElement.ToggleStructuredChatTopicSheet, willOpen ? 'open' : 'closed')
  }
  const select = (flowCode: string) => {
    toggle(false)
    startConversation(flowCode)
    log(ClickableElement.SelectNewTopic, flowCode)
  }
  if (!topics.length) return null
  return (
    <>
      <Bar isDisabled={isDisabled} onPress={() => toggle(true)} />
      <ModalWindow isOpen={hasWindow} onClose={() => toggle(false)} isTransparent accessibilityLabel={title}>
        <TopicsWindow isOpen={isOpen} onClose={() => toggle(false)} topics={topics} onSelect={select} />
      </ModalWindow>
    </>
  )
}
