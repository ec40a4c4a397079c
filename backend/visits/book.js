// Sends what a button stands for, and shows the page that follows in place of this one.
for (const button of document.querySelectorAll('button[data-send]'))
  button.addEventListener('click', async () => {
    button.disabled = true
    const answer = await fetch(button.dataset.to, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: button.dataset.send,
    }).catch(() => undefined)
    if (answer?.ok) location.replace((await answer.json()).next)
    else button.disabled = false
  })
