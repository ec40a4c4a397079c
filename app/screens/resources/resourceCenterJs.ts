/**
 * Runs in each page of the resource centre. Hides the bar of the page, because the app has a bar of its own, and defines `toggleMenu`,
 * with which the app's button opens the menu. The class names and ids are those of the website.
 */
export const resourceCenterJs = `
  const nav = document.querySelector('nav');
  window.toggleMenu = () => {
    window.scrollTo(0, 0);
    const page = document.getElementById('page');
    if (!nav || !page) return;
    const isOpen = nav.classList.toggle('toggled');
    page.style.height = isOpen ? '100vh' : '100%';
    page.style.overflowY = isOpen ? 'hidden' : 'visible';
  };
  const logo = document.querySelector('.nav-logo');
  if (nav && logo) {
    nav.style.marginTop = -parseInt(getComputedStyle(logo).minHeight, 10) + 'px';
    nav.style.position = 'absolute';
    nav.style.top = '0';
    nav.style.background = 'white';
  }
`
