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
const usePage = (initialIndex: number | undefined, canReset: boolean) => {
  const isVisible = useIsVisible()
  const hasUnread = useSelector(selectHasUnreadChatMessages)
  const [index, setIndex] = useState(CHAT_INDEX)
  const [last, setLast] = useState<{ isVisible: boolean; initialIndex?: number }>({ isVisible: false })
  if (last.isVisible !== isVisible || last.initialIndex !== initialIndex) {
    setLast({ isVisible, initialIndex })
    // Not when it goes out of view: the modal that covers it is still sliding in.
    const hasAppeared = isVisible && !last.isVisible
    if (hasAppeared && hasUnread) setIndex(CHAT_INDEX)
    else if (isVisible && initialIndex !== undefined) setIndex(initialIndex)
    else if (hasAppeared && canReset) setIndex(CHAT_INDEX)
  }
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
  const isVisible = useIsVisible()
  const [canReset, setCanReset] = useState(true)
  const [index, setIndex] = usePage(initialIndex, canReset)

  // Each of the two takes effect once, and not again at a later return.
  useEffect(() => {
    if (isVisible && initialIndex !== undefined) updateProps(componentId, { initialIndex: undefined })
  }, [componentId, isVisible, initialIndex])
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
