import { Gradient } from '@zelto/platform/gradient'
import { hasNativeDriver } from '@zelto/platform/name'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { getTaskCardGradient, Gradients } from '@zelto/theme/gradients'
import { withOpacity } from '@zelto/theme/mixColors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import AppButton from '../../../components/buttons/AppButton'
import { type TaskRecord } from '../../../store/slices/tasks'

const styles = StyleSheet.create({
  shadow: {
    borderRadius: Sizes.CARD_RADIUS,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.3,
    shadowRadius: 8,
    elevation: 4,
  },
  card: { borderRadius: Sizes.CARD_RADIUS, padding: Space[6], gap: Space[3] },
  header: { ...FontWeight.semibold, fontSize: FontSize[5], color: Colors.white, opacity: 0.75 },
  title: { minHeight: 70 },
  titleText: {
    ...FontWeight.semibold,
    fontSize: FontSize[8],
    color: Colors.white,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Space[4] },
  primary: { flexGrow: 1 },
  secondary: { minWidth: 80 },
  label: { fontSize: FontSize[Sizes.isWindowSm() ? 5 : 6] },
})

/** What a card for a certain type of task gets. */
export interface TaskProps {
  task: TaskRecord
  /** Tells the back end that the patient has completed the task. */
  complete: () => void
}

interface Props {
  task: TaskRecord
  /** Without it, the primary button is pale and can't be pressed. */
  onPrimaryPress?: () => void
  onSecondaryPress: () => void
  /** Drawn behind the texts. */
  children?: ReactNode
}

/**
 * The card of a task, in the colours of its type and with a button for each label that the task has. While the task is being
 * completed, the button for that shows a spinner: the secondary one, or the primary one if it is the only one.
 */
export const TaskCard = ({ task, onPrimaryPress, onSecondaryPress, children }: Props) => {
  const { type, header, title, primaryCtaLabel, secondaryCtaLabel, isInProgress } = task
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.spring(opacity, {
      toValue: 1,
      tension: 60,
      friction: 20,
      useNativeDriver: hasNativeDriver,
    }).start()
  }, [opacity])
  const colors = getTaskCardGradient(type)
  const isPrimaryBusy = isInProgress && !secondaryCtaLabel
  return (
    <Animated.View style={[styles.shadow, { opacity, shadowColor: colors.end, backgroundColor: colors.end }]}>
      <Gradient colors={colors} angle={Gradients.angle} style={styles.card}>
        {children}
        {!!header && <AppText style={styles.header}>{header}</AppText>}
        <View style={styles.title}>
          <AppText
            accessibilityRole="header"
            style={[styles.titleText, { textShadowColor: withOpacity(colors.end, 0.6) }]}
          >
            {title}
          </AppText>
        </View>
        <View style={styles.buttons}>
          {!!primaryCtaLabel && (
            <AppButton
              type="primaryLight"
              label={primaryCtaLabel}
              isLoading={isPrimaryBusy}
              isDisabled={!onPrimaryPress || isPrimaryBusy}
              keepsColorsWhenDisabled={!!onPrimaryPress}
              labelStyle={[styles.label, { color: colors.end }]}
              style={styles.primary}
              onPress={onPrimaryPress}
            />
          )}
          {!!secondaryCtaLabel && (
            <AppButton
              type="secondaryLight"
              label={secondaryCtaLabel}
              isLoading={isInProgress}
              isDisabled={isInProgress}
              keepsColorsWhenDisabled
              labelStyle={styles.label}
              style={styles.secondary}
              onPress={onSecondaryPress}
            />
          )}
        </View>
      </Gradient>
    </Animated.View>
  )
}
