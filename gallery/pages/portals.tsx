/*
 * Builds a gallery page of links to whole web pages, grouped by who uses them. Each group is a
 * record from address to description, and `Links` turns one such record into a list. Nothing of
 * those pages is rendered here, so an address that changes elsewhere has to be changed by hand.
 */
import { type Page } from '../Page'

/** The address of each page, and what it shows. */
type Pages = Record<string, string>

/**
 * The query is part of the key, so the same path can be listed several times with different
 * parameters.
 */
const insurance: Pages = {
  '/enrollment/insurance': 'The insurance check, among the last steps of the enrollment',
  '/enrollment/insurance?epLocation=standAlone': 'The same on a page of its own',
  '/enrollment/insurance?isDTP=true&deploymentKey=dtpv1':
    'The same for applicants without an employer, who go on at once',
  '/enrollment/insurance?version=1': 'The older version of the check',
  '/enrollment/insurance-card': 'The insurance card, read from photos or typed',
}

const app: Pages = {
  '/enrollment/download-app': 'The way to the app: a QR picture, or a button on a phone',
  '/enrollment/download-app?screen=accelerated': 'The same when a text message with the link has been sent',
  '/enrollment/download-app?screen=converted': 'The way to the app for whoever has become a patient',
}

const terms: Pages = {
  '/enrollment/payment-terms-of-use': 'The terms of a subscription, in short',
  '/enrollment/detailed-payment-terms': 'The same in detail',
}

/**
 * The pages of a single patient all use the id 1001, so the back end needs a patient with that id
 * for them to show one.
 */
const staff: Pages = {
  '/staff/lookup': 'Patients by their Zelto ID or their date of birth',
  '/staff/user_detail/1001': 'A patient at a glance: header, traits and overview',
  '/staff/user_detail/1001/labs': 'Lab results, which staff also type in',
  '/staff/user_detail/1001/contact': 'Where a patient lives, and how they can be reached',
  '/staff/coverage': 'What staff see of a patient’s insurance, and correct',
}

/**
 * Follows the order in which the record is written. The address serves as key, link target and
 * visible text. It has no spaces to break at, so `overflowWrap` lets a long one wrap instead of
 * widening the page, and `_blank` keeps the gallery open.
 */
const Links = ({ pages }: { pages: Pages }) => (
  <dl style={{ overflowWrap: 'anywhere' }}>
    {Object.entries(pages).map(([address, description]) => (
      <div key={address} style={{ marginBottom: 12 }}>
        <dt>
          <a href={address} target="_blank" rel="noreferrer">
            {description}
          </a>
        </dt>
        <dd>{address}</dd>
      </div>
    ))}
  </dl>
)

/** Pages that take the whole window and call the local back end. Each opens beside the gallery. */
export const portals: Page = {
  title: 'Web portals',
  samples: {
    'Applicants: insurance': () => <Links pages={insurance} />,
    'Applicants: the app': () => <Links pages={app} />,
    'Applicants: payment terms, without a login': () => <Links pages={terms} />,
    Staff: () => <Links pages={staff} />,
  },
}
