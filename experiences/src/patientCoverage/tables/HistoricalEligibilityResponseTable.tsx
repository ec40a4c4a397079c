import { Table, TableCell, TableRow } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { Body, Label } from '@zelto/components/text/textFamily'
import { type EligibilityResponse, type SfDeployment } from '@zelto/wire/insurance'
import { memo, type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  getResponseLastCheckedText,
  getResponseReasonCode,
  getResponseReasonText,
  getResponseStatusText,
  NO_DATA,
} from '../readers/responseReaders'
import { DeploymentLink } from './DeploymentLink'
import { countPages, itemsOnPage } from './historyPages'
import { PageButtons } from './PageButtons'

interface Column {
  heading: string
  /** Returns a text or an element. */
  getCell: (response: EligibilityResponse, deployments: SfDeployment[] | undefined) => ReactNode
}

/** Finds the patient's membership as the insurer has returned it. */
const findMembership = (response: EligibilityResponse) =>
  response.contained?.find(({ coverage }) => coverage)?.coverage

const COLUMNS: Column[] = [
  { heading: 'Checked At', getCell: getResponseLastCheckedText },
  {
    heading: 'Deployment',
    getCell: (response, deployments) => <DeploymentLink response={response} deployments={deployments} />,
  },
  {
    heading: 'Member Id',
    getCell: response => findMembership(response)?.subscriberId?.value || NO_DATA,
  },
  {
    heading: 'Group Id',
    getCell: response => findMembership(response)?.grouping?.group?.value || NO_DATA,
  },
  { heading: 'Status', getCell: getResponseStatusText },
  { heading: 'Reason', getCell: getResponseReasonText },
  { heading: 'Reason Code', getCell: getResponseReasonCode },
]

const MAX_CELL_WIDTH = 150
/** If even these cells don't fit on a narrow page, the table scrolls horizontally. */
const MIN_CELL_WIDTH = 110

interface Props {
  /** Newest first. */
  eligibilityResponses?: EligibilityResponse[]
  /** All deployments (programmes of payers). The column "Deployment" links to the one for which the insurer was asked. */
  deployments?: SfDeployment[]
}

/** The insurer's responses to all eligibility checks of a patient, with buttons for the pages. */
export const HistoricalEligibilityResponseTable = memo(
  ({ eligibilityResponses = [], deployments }: Props) => {
    const { tableRowShadedColor } = useTheme()
    const [page, setPage] = useState(0)

    // The cells grow with the user's text size. Otherwise long words would overlap the next cell.
    const { fontScale } = useWindowDimensions()
    const cellStyle = { minWidth: MIN_CELL_WIDTH * fontScale }
    const tableStyle = {
      flexGrow: 1,
      minWidth: COLUMNS.length * MIN_CELL_WIDTH * fontScale,
      maxWidth: COLUMNS.length * MAX_CELL_WIDTH * fontScale,
    }
    return (
      <View>
        {/* The `tabIndex` lets keyboard users focus the table, and then scroll it with the arrow keys. */}
        <ScrollView horizontal tabIndex={0} contentContainerStyle={tableStyle}>
          <Table style={styles.fullWidth}>
            <TableRow style={styles.fullWidth}>
              {COLUMNS.map(({ heading }) => (
                <TableCell
                  key={heading}
                  role="columnheader"
                  style={cellStyle}
                  value={<Label style={styles.heading}>{heading}</Label>}
                />
              ))}
            </TableRow>
            {itemsOnPage(eligibilityResponses, page).map((response, row) => (
              <TableRow
                key={response.id?.value ?? row}
                style={[styles.fullWidth, row % 2 === 0 && { backgroundColor: tableRowShadedColor }]}
              >
                {COLUMNS.map(({ heading, getCell }) => {
                  const cell = getCell(response, deployments)
                  return (
                    <TableCell
                      key={heading}
                      style={cellStyle}
                      value={typeof cell === 'string' ? <Body style={styles.text}>{cell}</Body> : cell}
                    />
                  )
                })}
              </TableRow>
            ))}
          </Table>
        </ScrollView>
        <PageButtons page={page} pageCount={countPages(eligibilityResponses.length)} onChange={setPage} />
      </View>
    )
  },
)

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  text: { fontSize: 16 },
  heading: { fontWeight: '700' },
})
