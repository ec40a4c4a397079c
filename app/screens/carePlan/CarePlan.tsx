/*
 * Lays out the care plan as one scrolling page, from data that the caller has already loaded. The
 * name of the plan decides which sections can appear, and missing data then removes a section or
 * leaves only its heading. The component keeps no state and loads nothing itself: the caller
 * passes `tryAgain` for a repeated load, and the prompt about medications leads to the coaching
 * screen.
 */
import { ChangeMedicationsPrompt } from '@zelto/experiences/carePlan/ChangeMedicationsPrompt'
import { AppText } from '@zelto/theme/AppText'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type Medication } from '@zelto/wire/carePlan'
import { ScrollView, StyleSheet } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import SpacedStack from '../../components/layout/SpacedStack'
import { SectionNotLoaded } from '../../components/notices/SectionNotLoaded'
import { navigateTo } from '../../navigation/router'
import { COACHING_SCREEN_ID } from '../../navigation/screenIds'
import { isOnPlan, PlanDefinitionName } from '../../store/plans'
import { type UserCareTeam } from '../../store/slices/userCareTeam'
import { type NutritionTargets } from '../../store/slices/userNutrition'
import { type TrackingTarget } from '../../store/slices/userTracking'
import MenuSection from '../menu/MenuSection'
import { CareTeamSection } from './CareTeamSection'
import { MacronutrientsSection } from './MacronutrientsSection'
import { MedicationsList } from './MedicationsList'
import { MyPlanSection } from './MyPlanSection'
import { TrackingSection } from './TrackingSection'

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: Space[5] },
  section: { paddingBottom: Sizes.GUTTER_SIZE_LARGE },
})

interface Props {
  /**
   * If undefined, the plan isn't the reversal one, so the page has the "my plan" section in place
   * of the subtitle, and neither the care team nor the medications.
   */
  planDefinitionName: string | undefined
  /**
   * If null, the whole section is missing, with its heading. On plans other than the reversal one,
   * this value isn't used.
   */
  userCareTeam: UserCareTeam | null
  /**
   * An empty list doesn't hide the tracking section. Its heading and subtitle depend only on the
   * plan.
   */
  userTracking: TrackingTarget[]
  /** Null if the back end has sent no list. Then the section is missing. */
  userMedications: Medication[] | null
  userNutrition: NutritionTargets | null
  /** Given if this plan may be outdated, because the latest one couldn't be loaded. */
  tryAgain?: () => void
}

/** A patient's treatment: the plan, the care team, what to measure, what to eat, and the medicines. The sections depend on the plan. */
export const CarePlan = ({
  planDefinitionName,
  userCareTeam,
  userTracking,
  userMedications,
  userNutrition,
  tryAgain,
}: Props) => {
  // Decides about tracking and macronutrients. The care team and the medications don't ask for it:
  // they depend on `isReversal` and their own data.
  const hasPlan = isOnPlan(planDefinitionName)
  const isReversal = planDefinitionName === PlanDefinitionName.Reversal
  // Changes only the subtitle of the tracking section. Each plan with another name gets the
  // general subtitle, so a new plan needs no case here unless its wording differs.
  const isNonClinical = planDefinitionName === PlanDefinitionName.DiabetesManagementNonClinical
  // The conditions test for null, not for emptiness. On the reversal plan with `userCareTeam` null
  // and `userMedications` `[]`, the care team is missing, but the medications section appears with
  // its prompt and an empty list, because an empty array is truthy. With `tryAgain` given, that
  // section also repeats the notice from the top of the page, so the notice stands there twice.
  return (
    // With `tabIndex`, people can scroll the page by keyboard.
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      <ScreenWidth>
        <SpacedStack space={5}>
          {tryAgain && (
            <ContentContainer>
              <SectionNotLoaded title={messages.carePlanNotLoaded} tryAgain={tryAgain} />
            </ContentContainer>
          )}
          {isReversal ? (
            <ContentContainer>
              <AppText size={4} color="carbonGray700" message={messages.carePlanSubtitle} />
            </ContentContainer>
          ) : (
            <MenuSection labelMessage={messages.carePlanMyPlan} style={styles.section}>
              <MyPlanSection planDefinitionName={planDefinitionName} />
            </MenuSection>
          )}
          {isReversal && userCareTeam && (
            <MenuSection labelMessage={messages.carePlanCareTeam} style={styles.section}>
              <CareTeamSection userCareTeam={userCareTeam} />
            </MenuSection>
          )}
          {hasPlan && (
            <MenuSection labelMessage={messages.carePlanTracking} style={styles.section}>
              <AppText
                message={
                  isNonClinical
                    ? messages.carePlanTrackingSubtitleNonClinical
                    : messages.carePlanTrackingSubtitle
                }
              />
              <TrackingSection planDefinitionName={planDefinitionName} userTracking={userTracking} />
            </MenuSection>
          )}
          {hasPlan && (
            // Without nutrition targets, the heading stays alone. The patient's plan still has this part.
            <MenuSection labelMessage={messages.carePlanMacronutrients} style={styles.section}>
              {userNutrition && (
                <MacronutrientsSection
                  planDefinitionName={planDefinitionName}
                  userNutrition={userNutrition}
                />
              )}
            </MenuSection>
          )}
          {isReversal && userMedications && (
            <MenuSection labelMessage={messages.carePlanMedications} style={styles.section}>
              {/* The notice above the plan is far away from here. Screen readers announce only that one. */}
              {tryAgain && (
                <SectionNotLoaded intent="warning" title={messages.carePlanNotLoaded} tryAgain={tryAgain} />
              )}
              <ChangeMedicationsPrompt onPress={() => navigateTo({ id: COACHING_SCREEN_ID })} />
              <MedicationsList userMedications={userMedications} />
            </MenuSection>
          )}
        </SpacedStack>
      </ScreenWidth>
    </ScrollView>
  )
}
