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
import { type TaskRecord } from '../../../store/slices/tasks'
import { TaskCard, type TaskProps } from './TaskCard'

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: Space[4] },
  text: { fontSize: FontSize[5], textAlign: 'center' },
})

/** The icons of some categories of tasks. */
const ICONS: Partial<Record<string, string>> = {
  communicate: 'icon-communicate',
  communicate_plan: 'icon-communicate',
  reflect: 'icon-communicate',
  wait: 'icon-communicate',
  food_description: 'icon-foodpic',
  food_environment: 'icon-foodenvironment',
  schedule_onboarding: 'icon-clock',
}
const DEFAULT_ICON = 'icon-dashed-checkmark'

/** A task without buttons, such as waiting for a message: an icon and the title. */
const TaskNotice = ({ task: { category, title } }: { task: TaskRecord }) => (
  <View style={styles.notice}>
    <FontIcon
      name={ICONS[category] ?? DEFAULT_ICON}
      size={Sizes.isWindowSm() ? 80 : 100}
      color={Colors.oxygenBlue700}
    />
    <AppText style={styles.text}>{title}</AppText>
  </View>
)

/**
 * The card of any task but a video. What the primary button does depends on the other fields of the task:
 *
 * | secondary button | link    | the primary button                                                         |
 * | ---------------- | ------- | -------------------------------------------------------------------------- |
 * | yes              | yes     | opens the link. The secondary button completes the task                    |
 * | yes              | missing | completes the task, too. The missing link is reported to the crash reporter |
 * | no               | ignored | completes the task, which no other button could                            |
 */
export const ActionTaskCard = ({ task, complete }: TaskProps) => {
  const { id, primaryCtaLabel, primaryCtaAction: link, secondaryCtaLabel } = task
  const isLinkMissing = !!secondaryCtaLabel && !link
  const reportMissingLink = useEffectEvent(() =>
    captureMessage('Task missing primaryCtaAction', { level: 'warning', extra: { id } }),
  )
  useEffect(() => {
    if (isLinkMissing) reportMissingLink()
  }, [isLinkMissing])

  if (!primaryCtaLabel && !secondaryCtaLabel) return <TaskNotice task={task} />

  const opensLink = !!secondaryCtaLabel && !!link
  return (
    <TaskCard
      task={task}
      onPrimaryPress={opensLink ? () => navigateTo({ id: link }) : complete}
      onSecondaryPress={complete}
    />
  )
}
