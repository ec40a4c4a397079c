import { type ScreenProps, updateProps } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { tID } from '@zelto/utils/testId'
import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMainScreen } from '../../navigation/screenTracking'
import { Coaching } from './Coaching'
import { CoachingScreenContext } from './CoachingScreenContext'
import { usePage } from './usePage'

/**
 * The chat's input copies a message that was handed over, and after this time the screen forgets it. Then the same text can
 * be handed over again.
 */
const BODY_MS = 5000

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

interface Props extends ScreenProps {
  /** A message for the chat's input, which another screen hands over. */
  body?: string
  /** The page that a link asks for. */
  initialIndex?: number
}

/** Where a patient talks with the care team. */
const CoachingScreen = ({ componentId, body, initialIndex }: Props) => {
  useMainScreen(componentId)
  // Whoever comes back to the screen finds Messages, but not after choosing a photo for the chat.
  const [canReset, setCanReset] = useState(true)
  const [index, setIndex] = usePage({ componentId, linkedIndex: initialIndex, canReset })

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
