/*
 * Shows the lab finder twice from one set of props, once with a way back and once without a header
 * but with a lab order to open.
 */
import { FindALab } from '@zelto/experiences/labs/FindALab'
import { noop } from '@zelto/utils/noop'
import { type ComponentProps } from 'react'
import { type Page } from '../Page'
import { SampleModal } from '../SampleModal'

/**
 * Both samples spread this first, so props written after the spread win.
 */
const onWebsite: ComponentProps<typeof FindALab> = {
  applicantFirstName: 'Taylor',
  applicantLastName: 'Reed',
  externalRedirectLocation: 'https://www.labcorp.example/labs-and-appointments',
  PAModal: SampleModal,
}

/** As the websites show it. */
export const labs: Page = {
  title: 'Lab work',
  samples: {
    'FindALab: on a website': () => <FindALab {...onWebsite} onBack={noop} />,
    'FindALab: with the lab order': () => (
      <FindALab {...onWebsite} showHeader={false} labOrderFormPdf={{ open: async () => {} }} />
    ),
  },
}
