import { type ScreenProps, updateProps, useIsVisible } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { tID } from '@zelto/utils/testId'
import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CHAT_INDEX } from '../../navigation/resolveTarget'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectHasUnreadChatMessages } from '../../store/slices/appPreferences'
import { Coaching } from './Coaching'
import { CoachingScreenContext } from './CoachingScreenContext'

const BODY_MS = 5000

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

/** The page on show. Whoever comes back to the screen finds the messages, unless a link asked for the other page. */
const usePage = (componentId: string, initialIndex: number | undefined, canReset: boolean) => {
  const isVisible = useIsVisible()
  const hasUnread = useSelector(selectHasUnreadChatMessages)
  const [index, setIndex] = useState(CHAT_INDEX)
  const [last, setLast] = useState<{ isVisible: boolean; initialIndex?: number }>({ isVisible: false })
  if (last.isVisible !== isVisible || last.initialIndex !== initialIndex) {
    setLast({ isVisible, initialIndex })
    // It turns back at the return, since a person still sees the page while a modal slides over it.
    const hasAppeared = isVisible && !last.isVisible
    if (hasAppeared && hasUnread) setIndex(CHAT_INDEX)
    else if (isVisible && initialIndex !== undefined) setIndex(initialIndex)
    else if (hasAppeared && canReset) setIndex(CHAT_INDEX)
  }

  // A link takes effect once, and not again at a later return.
  useEffect(() => {
    if (isVisible && initialIndex !== undefined) updateProps(componentId, { initialIndex: undefined })
  }, [componentId, isVisible, initialIndex])
  return [index, setIndex] as const
}

interface Props extends ScreenProps {
  /** A message that is put into the chat's input. */
  body?: string
  /** The page that a link asks for. */
  initialIndex?: number
}

/** Where a patient talks with the care team. */
const CoachingScreen = ({ componentId, body, initialIndex }: Props) => {
  useMainScreen(componentId)
  const [canReset, setCanReset] = useState(true)
  const [index, setIndex] = usePage(componentId, initialIndex, canReset)

  // By then the chat has put it into its input.
  useEffect(() => {
    if (!body) return undefined
    const timer = setTimeout(() => updateProps(componentId, { body: undefined }), BODY_MS)
    return () => clearTimeout(timer)
  }, [componentId, body])

  const context = useMemo(
    () => ({
      body: body ?? null,
      allowSubTabToResetWhenComponentDisappears: canReset,
      setAllowSubTabToResetWhenComponentDisappears: setCanReset,
    }),
    [body, canReset],
  )
  return (
    <View testID={tID('coaching-container')} style={styles.screen}>
      <CoachingScreenContext.Provider value={context}>
        <Coaching index={index} setIndex={setIndex} />
      </CoachingScreenContext.Provider>
    </View>
  )
}
CoachingScreen.options = { topBar: { visible: false } }

export default CoachingScreen
