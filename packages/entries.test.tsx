// Loads each entry into a module registry of its own, then renders an open `Modal` and expects a
// drawing in it. An entry that relies on another one to load the drawings fails here.
test.each([
  '@zelto/ui-kit/components',
  '@zelto/components',
  '@zelto/forms/formsIndex',
  '@zelto/chat',
  '@zelto/experiences',
])('whoever imports only %s sees the cross that closes a window', entry => {
  // The drawings that one entry has loaded would be there for the next.
  jest.isolateModules(() => {
    // The entry has to load first, and everything after it comes from the same registry, so that
    // all of them share one copy of React and of the drawings.
    jest.requireActual(entry)
    const { render } = jest.requireActual('@testing-library/react-native/pure')
    const { IntlProvider } = jest.requireActual('react-intl')
    const { Modal } = jest.requireActual('@zelto/ui-kit/components/surface/Modal')
    const { Svg } = jest.requireActual('@zelto/platform/drawing')
    const { UNSAFE_getByType } = render(
      <IntlProvider locale="en">
        <Modal isOpen onClose={() => {}} />
      </IntlProvider>,
    )
    expect(UNSAFE_getByType(Svg)).toBeTruthy()
  })
})
