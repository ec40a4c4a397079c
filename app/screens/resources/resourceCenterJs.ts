/**
 * Runs in each page of the resource centre. The class names, the ids and the logo's `min-height` are those of the website. If they change
 * there, the bar of the page stays visible, or the menu button does nothing.
 *
 * - Defines `toggleMenu`, with which the app's button opens the menu of the page.
 * - Hides the bar of the page, because the app has a bar of its own. The bar is as high as its logo, so a negative margin of that height
 *   moves it out above the page. The menu below the bar stays within the page.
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
