// Stands in for the billing service's library: in place of a form for the numbers of a card, it offers five sample cards.
{
  // A note does two things: it stands in brackets in the label, "Visa 1005 (can’t be stored)", and
  // makes the `refId` "refused" in place of the last digits. `success` is 'true' even then.
  const cards = [
    ['Visa', '1001'],
    ['AmericanExpress', '1002'],
    ['Discover', '1003'],
    ['MasterCard', '1004'],
    ['Visa', '1005', 'can’t be stored'],
  ].map(([creditCardType, end, note]) => ({
    label: [creditCardType, end, note && `(${note})`].filter(Boolean).join(' '),
    answer: {
      success: 'true',
      refId: note ? 'refused' : end,
      creditCardType,
      creditCardHolderName: 'Jordan Lake',
      creditCardMaskNumber: `************${end}`,
    },
  }))

  // The value is the card's index in `cards`. The first is checked from the start, so that
  // submitting finds a choice.
  const choices = cards.map(
    ({ label }, index) =>
      `<label style="display: flex; gap: 8px; padding: 8px 0; color: inherit">
        <input type="radio" name="card" value="${index}" ${index ? '' : 'checked'}>${label}
      </label>`,
  )

  globalThis.Z = {
    render: (_parameters, _prefilled, onSubmitted) => {
      const form = document.createElement('form')
      form.innerHTML = `<fieldset><legend>Sample cards</legend>${choices.join('')}</fieldset>
        <button style="margin-top: 12px; padding: 8px 16px; font: inherit">Submit</button>`
      form.onsubmit = event => {
        // Otherwise the browser would send the form itself and leave the page.
        event.preventDefault()
        // The form gives the index as text, such as "2", which works as a key of the array.
        onSubmitted(cards[new FormData(form).get('card')].answer)
      }
      document.getElementById('zuora_payment').replaceChildren(form)
    },
  }
}
