import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { hasNativeDriver } from '@zelto/platform/name'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Animation } from '@zelto/theme/animation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { dismissUniversalAchievementModal } from '../../navigation/modals'
import { useModalScreen } from '../../navigation/screenTracking'
import AchievementBadge from './AchievementBadge'
import { ResponsePage } from './ResponsePage'

const { ANIM_DURATION_DEFAULT, ANIM_DURATION_SLOW, ANIM_BOUNCINESS_LIGHT } = Animation

const styles = StyleSheet.create({ texts: { gap: Space[4], paddingTop: Space[6], paddingBottom: Space[8] } })

const fadeIn = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: ANIM_DURATION_SLOW, useNativeDriver: hasNativeDriver })

/** The badge fades in, grows, and then the texts fade in. Without animations, everything is visible at once. */
const useEntrance = () => {
  const [values] = useState(() => {
    const isMoving = shouldAnimate()
    return {
      badgeOpacity: new Animated.Value(isMoving ? 0 : 1),
      badgeScale: new Animated.Value(isMoving ? 0.5 : 1),
      textOpacity: new Animated.Value(isMoving ? 0 : 1),
    }
  })
  useEffect(() => {
    const entrance = Animated.sequence([
      Animated.delay(ANIM_DURATION_DEFAULT),
      fadeIn(values.badgeOpacity),
      Animated.spring(values.badgeScale, {
        toValue: 1,
        speed: 0.8,
        bounciness: ANIM_BOUNCINESS_LIGHT,
        useNativeDriver: hasNativeDriver,
      }),
      fadeIn(values.textOpacity),
    ])
    entrance.start()
    return () => entrance.stop()
  }, [values])
  return values
}

/** If a link has opened the modal, all props are undefined, and the page shows only a general badge. */
interface Props extends ScreenProps {
  /** The key of the badge. */
  achievement?: string
  title?: string
  content?: string
  buttonLabel?: string
  /** Whether the back end has sent the achievement in its older format. Those have a picture of their own as their badge. */
  isLegacyAchievement?: boolean
}

/** Congratulates the patient on an achievement of any kind. */
const UniversalAchievementModal = ({
  componentId,
  achievement,
  title,
  content,
  buttonLabel,
  isLegacyAchievement,
}: Props) => {
  useModalScreen(componentId)
  const { badgeOpacity, badgeScale, textOpacity } = useEntrance()
  return (
    <ResponsePage
      contentAt="middle"
      announcement={[title, content].filter(Boolean).join('\n')}
      footer={
        <AppButton
          label={buttonLabel}
          labelMessage={buttonLabel ? undefined : messages.done}
          onPress={() => void dismissUniversalAchievementModal()}
        />
      }
    >
      <Animated.View style={{ opacity: badgeOpacity, transform: [{ scale: badgeScale }] }}>
        <AchievementBadge achievement={achievement} isLegacyAchievement={isLegacyAchievement} />
      </Animated.View>
      <Animated.View style={[styles.texts, { opacity: textOpacity }]}>
        {!!title && (
          <AppText type="h1" alignment="center">
            {title}
          </AppText>
        )}
        <AppText alignment="center">{content}</AppText>
      </Animated.View>
    </ResponsePage>
  )
}
UniversalAchievementModal.options = { topBar: { visible: false } }

export default UniversalAchievementModal
