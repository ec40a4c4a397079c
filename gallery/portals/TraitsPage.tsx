import { TRAITS } from '@zelto/experiences/patientFlags/traits'

/** Stands in for the staff's wiki. */
export const TraitsPage = () => (
  <main style={{ padding: 16, fontFamily: 'sans-serif' }}>
    <h1>All traits</h1>
    <ul>
      {TRAITS.map(trait => (
        <li key={trait}>{trait}</li>
      ))}
    </ul>
  </main>
)
