/*
 * Shows a block for each macronutrient, with its name, a highlighted notice and a description. The
 * plan picks one of two tables, and the notice is worked out during rendering, because the tables
 * hold functions that take the patient's targets.
 */
import { AppText } from '@zelto/theme/AppText'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'
import { isOnReversal } from '../../store/plans'
import { type NutritionTargets } from '../../store/slices/userNutrition'
import { CarePlanCallout } from './CarePlanCallout'
import { otherMacronutrients, reversalMacronutrients } from './macronutrients'

const styles = StyleSheet.create({ row: { gap: Space[3] } })

interface Props {
  planDefinitionName: string | undefined
  /**
   * Matters only on the reversal plan, since the other table has no notices. There it must be an
   * object, as the notices destructure it.
   */
  userNutrition: NutritionTargets
}

export const MacronutrientsSection = ({ planDefinitionName, userNutrition }: Props) => {
  const rows = isOnReversal(planDefinitionName) ? reversalMacronutrients : otherMacronutrients
  return (
    <SeparatedList showLast={false} space={4}>
      {rows.map(({ label, notice, description }) => (
        <View key={label.id} style={styles.row}>
          <AppText bold message={label} />
          {notice && <CarePlanCallout kind="attention" text={notice(userNutrition)} />}
          {description && <AppText size={5} message={description} />}
        </View>
      ))}
    </SeparatedList>
  )
}
