import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useTheme } from '@zelto/components/styled'
import { TessorRun } from '@zelto/components/text/tessorText'
import { Body } from '@zelto/components/text/textFamily'
import { type Coverage, type EligibilityResponse, type Patient } from '@zelto/wire/insurance'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getDiscrepancyItems } from './getDiscrepancyItems'

const styles = StyleSheet.create({
  box: { padding: 16, gap: 8, borderRadius: 8 },
  items: { gap: 4 },
})

interface Props {
  eligibilityResponse?: EligibilityResponse
  patient?: Patient
  coverage?: Coverage
  /** False while staff wait for the response to a save: the one before has nothing to say about the stored data. */
  checkDiscrepancies?: boolean
}

/**
 * Lists what the insurer's response has differently from the stored patient and coverage. Compares them only when another
 * response comes. Data that staff save afterwards will get a response of their own.
 */
const DiscrepancyList = ({ eligibilityResponse, patient, coverage, checkDiscrepancies = false }: Props) => {
  const { calloutWarningBackgroundColor: backgroundColor, calloutWarningFontColor: color } = useTheme()
  const compare = () => ({
    response: eligibilityResponse,
    items: checkDiscrepancies ? getDiscrepancyItems(eligibilityResponse, patient, coverage) : [],
  })
  const [{ response, items }, setComparison] = useState(compare)
  if (response !== eligibilityResponse) setComparison(compare())
  if (!items.length) return null
  const heading = `Eligibility check returned the following ${items.length === 1 ? 'discrepancy' : 'discrepancies'}:`
  return (
    <View role="status" style={[styles.box, { backgroundColor }]}>
      <Body>{heading}</Body>
      <View role="list" style={styles.items}>
        {items.map(({ label, value }, index) => (
          <View key={index} role="listitem">
            <Body>
              {label}
              <TessorRun weight="bold" color={color}>
                {value}
              </TessorRun>
            </Body>
          </View>
        ))}
      </View>
    </View>
  )
}

export const EligibilityWarningTable = withZelto(DiscrepancyList)
