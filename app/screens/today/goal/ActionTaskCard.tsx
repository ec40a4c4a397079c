import { captureMessage } from '@zelto/platform/crashReporter'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigateTo } from '../../../navigation/router'
import { TaskCard, type TaskProps } from './TaskCard'

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: Space[4] },
  text: { fontSize: FontSize[5], textAlign: 'center' },
})

/** By the category of the task. All others have a checkmark. */
const ICONS: Partial<Record<string, string>> = {
  communicate: 'icon-communicate',
  communicate_plan: 'icon-communicate',
  reflect: 'icon-communicate',
  wait: 'icon-communicate',
  food_description: 'icon-foodpic',
  food_environment: 'icon-foodenvironment',
  schedule_onboarding: 'icon-clock',
}

/** A task that leads somewhere or is only checked off. Without a label there is nothing to press. */
export const ActionTaskCard = ({ task, complete }: TaskProps) => {
  const { category, title, primaryCtaLabel, primaryCtaAction: link, secondaryCtaLabel } = task
  const isLinkMissing = !!secondaryCtaLabel && !link
  const report = useEffectEvent(() =>
    captureMessage('Task missing primaryCtaAction', { level: 'warning', extra: { id: task.id } }),
  )
  useEffect(() => {
    if (isLinkMissing) report()
  }, [isLinkMissing])

  if (!primaryCtaLabel && !secondaryCtaLabel)
    return (
      <View style={styles.empty}>
        <FontIcon
          name={ICONS[category] ?? 'icon-dashed-checkmark'}
          size={Sizes.isWindowSm() ? 80 : 100}
          color={Colors.oxygenBlue700}
        />
        <AppText style={styles.text}>{title}</AppText>
      </View>
    )
  const followsLink = !!secondaryCtaLabel && !!link
  return (
    <TaskCard
      task={task}
      onPrimaryPress={followsLink ? () => navigateTo({ id: link }) : complete}
      onSecondaryPress={complete}
    />
  )
}
