/*
 * Drives the product page in a phone-sized browser page and checks its gallery, zoom viewer,
 * accordion and store stock. A test opens a product through launch, acts on it by role, test id or
 * raw finger movement, and then waits for the page to show the result. Answers that are to be
 * held, altered or failed are arranged before the step that sends the request, since one already
 * on its way would escape them. Where nothing is expected to be there, an earlier wait often goes
 * first, because a count of zero also holds on a page still empty.
 */
import type { Page } from '@playwright/test';
import { drag, dragFingers } from '@/tests/support/finger';
import { button } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

const DRESS = '/cicekli-v-yaka-elbise-cam-yesili/';
/** Its colour "Nar" costs more and has no care text. */
const KNIT_DRESS = '/ince-orgu-triko-elbise-yulaf/';
const INSTALMENTS = { path: '/payments/cards/' };

/**
 * A string name matches part of the accessible name, so "1/6" finds the button whatever text
 * stands before the place.
 */
const picture = (page: Page, place: string) => page.getByRole('button', { name: ` ${place}` });
/**
 * Runs 310 of the page's 390 pixels to the left, enough to turn to the next picture.
 */
const swipeOn = (page: Page) => drag(page, [350, 400], [40, 400]);
/**
 * Returns once the radio is checked, so that the steps after it do not run against the colour
 * chosen before.
 */
const chooseColour = async (page: Page, name: string) => {
  await page.getByRole('radio', { name }).tap();
  await expect(page.getByRole('radio', { name })).toBeChecked();
};

test.describe('the gallery', () => {
  test('is swiped through; a size keeps the picture and a colour begins anew', async ({ page, launch }) => {
    await launch({ link: DRESS });
    await expect(page.getByTestId('dot')).toHaveCount(6);
    await expect(page.locator('img[src*="_size390x488_cropTop"]')).toHaveCount(6);

    // A trial tap waits until the picture could be tapped but does not tap it. The raw drag that
    // follows has no such wait of its own.
    await picture(page, '1/6').tap({ trial: true });
    await swipeOn(page);
    await expect(picture(page, '2/6')).toBeInViewport({ ratio: 0.99 });
    const secondDot = page.getByTestId('dot').nth(1);
    await expect(secondDot).toHaveCSS('background-color', 'rgb(0, 0, 0)');
    // The swipe must not count as a tap as well, which would have opened the viewer.
    await expect(page.getByRole('dialog')).toHaveCount(0);

    const size = page.getByRole('radio', { name: 'M', exact: true });
    await size.tap();
    await expect(size).toBeChecked();
    // The second dot is still black after the size is known to be chosen, so the gallery did not
    // go back to its first picture.
    await expect(secondDot).toHaveCSS('background-color', 'rgb(0, 0, 0)');

    await chooseColour(page, 'Ekru');
    await expect(page.getByTestId('dot').first()).toHaveCSS('background-color', 'rgb(0, 0, 0)');
  });

  for (const [what, link, pictures, standIns] of [
    ['no picture', '/cocuk-pamuklu-pantolon-deniz-mavisi/', 0, 1],
    ['one picture', '/ince-cizgili-tisort/', 1, 0],
    ['a lost picture', '/cicekli-pazar-cantasi/', 1, 1],
  ] as const) {
    test(`has no dots with ${what}`, async ({ page, launch }) => {
      await launch({ link });
      // Waits for the product itself. Before it has loaded, the counts of zero below would hold
      // for the wrong reason.
      await expect(button(page, 'Ürün Detayları')).toBeAttached();
      await expect(page.getByRole('button', { name: / \d\/\d$/ })).toHaveCount(pictures);
      await expect(page.getByTestId('dot')).toHaveCount(0);
      if (standIns) await expect(page.getByTestId('errorImage').first()).toBeInViewport({ ratio: 0.99 });
      if (!pictures) return;

      await picture(page, '1/1').tap();
      const viewer = page.getByRole('dialog');
      await expect(viewer.getByRole('progressbar')).toHaveCount(0);
      await expect(viewer.getByTestId('errorImage')).toHaveCount(standIns);
      // A single picture gets no place mark in the viewer either, just as it has no dots in the
      // gallery.
      await expect(viewer.getByRole('img', { name: '1/1' })).toHaveCount(0);
    });
  }
});

test.describe('the zoom viewer', () => {
  const dots = (page: Page, name: string) => page.getByRole('dialog').getByRole('img', { name });
  // The bounding box includes transforms, so the zoom can be read from the width: 390 at rest,
  // 1170 at threefold size.
  const shownWidth = async (page: Page) => (await page.getByTestId('zoomPicture').first().boundingBox())?.width;
  /** Until the zoom has been fetched and has measured itself, the pictures only turn. */
  const zoomIsReady = (page: Page) => expect(page.getByTestId('root').locator('> div > div').last()).toHaveCSS('width', '390px');

  test('zooms by double tap and by pinch, turns by a swipe and closes at a tap', async ({ page, launch }) => {
    await launch({ link: DRESS });
    await picture(page, '1/6').tap();
    await zoomIsReady(page);

    // The point lies in the middle of the 390 pixels. The width is polled because it need not have
    // its final value right after the tap.
    await page.mouse.dblclick(195, 420);
    await expect.poll(() => shownWidth(page)).toBe(3 * 390);
    await page.mouse.dblclick(195, 420);
    await expect.poll(() => shownWidth(page)).toBe(390);

    await swipeOn(page);
    await expect(dots(page, '2/6')).toBeVisible();
    await page.touchscreen.tap(195, 420);
    await expect(page.getByRole('dialog')).toHaveCount(0);

    // The viewer was closed at 2/6, yet opening it again has to start at the picture that was
    // tapped.
    await picture(page, '1/6').tap();
    await expect(dots(page, '1/6')).toBeVisible();
    await zoomIsReady(page);
    // The fingers start 50 pixels apart (170 to 220) and end 310 apart (40 to 350). The check
    // below asks for a width over 500, clearly more than the resting 390, and not for an exact
    // scale.
    await dragFingers(
      page,
      [
        [170, 420],
        [40, 420],
      ],
      [
        [220, 420],
        [350, 420],
      ],
    );
    await expect.poll(() => shownWidth(page)).toBeGreaterThan(500);
    await button(page, 'Kapat').tap();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test('opens at the chosen picture, turns and closes by keyboard', async ({ page, launch }) => {
    await launch({ link: DRESS });
    await picture(page, '5/6').press('Enter');
    await zoomIsReady(page);
    await expect(dots(page, '5/6')).toBeVisible();

    // From 5/6 there is one picture left, so the second press must do nothing. If it were
    // remembered, the single ArrowLeft below would not lead back to 5/6.
    for (const key of ['ArrowRight', 'ArrowRight']) await page.keyboard.press(key);
    await expect(dots(page, '6/6')).toBeVisible();
    await expect(page.getByTestId('zoomPicture').last()).toBeInViewport({ ratio: 0.99 });
    await page.keyboard.press('ArrowLeft');
    await expect(dots(page, '5/6')).toBeVisible();

    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Closing gives the focus back to the gallery picture from which the viewer was opened, so
    // keyboard users keep their place.
    await expect(picture(page, '5/6')).toBeFocused();
  });

  test("shows the gallery's picture until the larger one has come, and in its place if it fails", async ({ page, launch }) => {
    let answer = () => {};
    // The executor runs at once, so answer already resolves this promise when the route below is
    // set up.
    const answered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // Requests for the larger pictures all wait for the same promise. Once it resolves, those with
    // "front" in their address go on and the others are aborted, which gives one success and two
    // failures in a single run.
    await page.route('**/*_size1200x*', async (route) => {
      await answered;
      await (route.request().url().includes('front') ? route.continue() : route.abort());
    });
    await launch({ link: DRESS });
    await picture(page, '1/6').tap();
    await zoomIsReady(page);

    const viewer = page.getByRole('dialog');
    // Reads the first size in the markup of each image, in document order, so the result shows
    // which picture has which versions.
    const widths = () =>
      viewer.locator('img').evaluateAll((shown) => shown.map(({ outerHTML }) => /_size(\d+)/.exec(outerHTML)?.[1]));
    // Three pictures are present, each with its 390 version and the awaited 1200 one. After the
    // answer the first keeps just the 1200, and the two whose request failed keep just the 390.
    await expect.poll(widths).toEqual(['390', '1200', '390', '1200', '390', '1200']);
    answer();
    await expect.poll(widths).toEqual(['1200', '390', '390']);
    await expect(viewer.getByRole('progressbar')).toHaveCount(0);
  });

  test('is in none of the scripts of the start', async ({ page, launch }) => {
    const scripts: Promise<string>[] = [];
    // Has to listen before launch, or the scripts of the start would be missed.
    page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.text()));
    // Awaits the list anew at each call, so polling also takes in scripts that arrive after the
    // tap. The text "[Reanimated]" serves as the mark of the gesture code.
    const hasGestures = async () => (await Promise.all(scripts)).some((script) => script.includes('[Reanimated]'));

    await launch({ link: DRESS });
    await expect(picture(page, '1/6')).toBeVisible();
    expect(await hasGestures()).toBe(false);
    await picture(page, '1/6').tap();
    await expect.poll(hasGestures).toBe(true);
  });

  test('shows the pictures also when the zoom cannot be fetched', async ({ page, launch }) => {
    await launch({ link: DRESS });
    // Set after the start and before the tap, since opening the viewer is what fetches this
    // script.
    await page.route('**/gestures-*.js', (route) => route.abort());
    await picture(page, '2/6').tap();
    await expect(page.getByTestId('zoomPicture').nth(1)).toBeInViewport({ ratio: 0.99 });
    await button(page, 'Kapat').tap();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});

test.describe('the accordion', () => {
  const openItems = (page: Page) => page.getByRole('button', { expanded: true });

  test('has one item open at a time, which stays when the care item goes and comes', async ({ page, launch }) => {
    await launch({ link: KNIT_DRESS });
    await button(page, 'Bakım').tap();
    await expect(page.getByText(/yıkayın/)).toBeVisible();
    await button(page, 'İade ve Değişim').tap();
    await expect(page.getByText(/yıkayın/)).toHaveCount(0);

    // "Nar" has no care text, so its item goes, and "Yulaf" brings it back. The returns item has
    // to stay open through both changes.
    for (const [colour, careItems] of [
      ['Nar', 0],
      ['Yulaf', 1],
    ] as const) {
      await chooseColour(page, colour);
      await expect(button(page, 'Bakım')).toHaveCount(careItems);
      // An assertion on a single element fails if the locator finds several, so this also proves
      // that no second item is open.
      await expect(openItems(page)).toHaveAccessibleName('İade ve Değişim');
      await expect(page.getByText(/14 gün içinde/)).toBeVisible();
    }

    await button(page, 'İade ve Değişim').tap();
    await expect(page.getByText(/14 gün içinde/)).toHaveCount(0);
  });

  test('leads from a link in the details to the list of its words', async ({ page, shop, launch }) => {
    await launch({ link: '/keten-karisimli-gomlek-elbise-duman-mavisi/' });
    await button(page, 'Ürün Detayları').tap();
    await page.getByRole('link', { name: /keten/ }).tap();

    await expect(page.getByRole('heading', { name: /^Keten Elbise/ })).toBeVisible();
    await expect.poll(() => shop.requests({ path: '/list/' })[0]?.query).toBe('page=1&search_text=keten%20elbise');
  });

  test('opens a link to another host outside the app', async ({ page, launch }) => {
    // The link opens a new page, which routes set on the first page would not cover, so this one
    // is set on the context.
    await page.context().route('https://maker.example/', (route) => route.fulfill({ body: '' }));
    // Passes on the shop's real answer with one attribute replaced, so the rest of the product
    // stays as it is.
    await page.route(`**${DRESS}?*`, async (route) => {
      const json = await (await route.fetch()).json();
      json.product.attributes.teknik_ozellik = '<a href="https://maker.example/">Üretici</a>';
      await route.fulfill({ json });
    });
    await launch({ link: DRESS });
    await button(page, 'Ürün Detayları').tap();
    // Starts waiting for the new page before the tap, as the event could otherwise be over before
    // anyone listens.
    const [outside] = await Promise.all([page.context().waitForEvent('page'), page.getByRole('link', { name: 'Üretici' }).tap()]);
    await expect(outside).toHaveURL('https://maker.example/');
  });

  test("shows the variant's instalments, and never a late answer for another", async ({ page, shop, launch }) => {
    await launch({ link: KNIT_DRESS });
    const bonus = page.getByRole('group', { name: 'Bonus' });
    await button(page, 'Taksit Seçenekleri').tap();
    // Two instalments of 624,95 make the total of 1.249,90. For "Nar" below, 2 x 674,95 makes
    // 1.349,90, so the amounts tell the variants apart.
    await expect(bonus).toContainText('Taksit TutarıToplam624,95 TL1.249,90 TL');
    await expect(page.getByRole('group', { name: 'Yeşil Kart' })).toContainText(/TL------$/);

    const release = shop.hold(INSTALMENTS);
    await chooseColour(page, 'Nar');
    // The first request came from opening the item, the second is that of "Nar" and is being held.
    // Meanwhile the old amounts must be gone, as they belong to another variant.
    await expect.poll(() => shop.requests(INSTALMENTS).length).toBe(2);
    await expect(bonus).toHaveCount(0);
    await chooseColour(page, 'Yulaf');
    // Index 2 is the request for "Yulaf", answered while the one for "Nar" still waits. This puts
    // the answers in the wrong order on purpose.
    await expect.poll(() => shop.requests(INSTALMENTS)[2]?.status).toBe(200);

    const late = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/product/5240'));
    release();
    await late;
    // Two animation frames give the page time to draw what the late answer might have changed.
    // Without them the next check could pass before a wrong amount appeared.
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
    await expect(bonus).toContainText('1.249,90 TL');

    await chooseColour(page, 'Nar');
    await expect(bonus).toContainText('674,95 TL1.349,90 TL');
  });

  test('asks again for instalments that failed, when the item is opened again', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    shop.fail(INSTALMENTS);
    await button(page, 'Taksit Seçenekleri').tap();
    await expect.poll(() => shop.requests(INSTALMENTS)[0]?.status).toBe(500);
    await expect(page.getByRole('progressbar')).toHaveCount(0);

    // The first click closes the item and the second opens it again, which is what sends the new
    // request.
    await button(page, 'Taksit Seçenekleri').dblclick();
    await expect(page.getByRole('group', { name: 'Bonus' })).toContainText('899,90 TL');
  });
});

test.describe('the store stock', () => {
  const TITLE = 'Hangi Mağazada Var?';
  const STOCK = { path: '/retail_store_stock/' };
  const openStores = async (page: Page) => {
    await button(page, TITLE).tap();
    return page.getByRole('dialog', { name: TITLE });
  };

  test('is searched by Turkish rules and leads to the map', async ({ page, launch }) => {
    await launch({ link: DRESS });
    const modal = await openStores(page);
    const [search, stores] = [modal.getByRole('textbox', { name: 'İl veya ilçe yazın' }), modal.getByRole('heading')];
    await expect(search).toBeFocused();
    await expect(stores).toHaveCount(15);

    await search.fill('KADIKÖY');
    await expect(stores).toHaveText([/Kadıköy/, /Caddebostan/]);
    await search.fill('ISTANBUL');
    await expect(modal.getByText('Aradığınız şehirde bu ürün bulunmamaktadır.')).toBeVisible();
    await search.fill('istanbul');

    await modal.getByRole('group', { name: 'Kadıköy' }).getByRole('link', { name: 'Haritada Görmek için Tıklayın' }).tap();
    await expect(page.getByRole('heading', { name: 'Kadıköy', exact: true })).toBeVisible();
    await expect(modal).toHaveCount(0);
    await button(page, 'Geri').tap();
    // Coming back from the map must show the product with the store dialog closed.
    await expect(button(page, TITLE)).toHaveAttribute('aria-expanded', 'false');
  });

  test('names no number for a store whose stock is unknown', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    // A stock of null means unknown and must not be shown as a number, not even as zero.
    shop.respond({ ...STOCK, body: [{ name: 'Konak', stock: null }] });
    await button(page, TITLE).tap();
    await expect(page.getByRole('group', { name: 'Konak' })).not.toContainText('Stokta');
  });

  test('warns of few pieces, and offers no map for a store without a position', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    const store = { address: 'Cad. 1', phone_number: '0212', latitude: null, longitude: null, township: null };
    // Makes two stores that differ in name and stock alone. The numbers 2 and 3 lie on either side
    // of the point where the colour of the text changes.
    shop.respond({ ...STOCK, body: [2, 3].map((stock) => ({ ...store, name: `No ${stock}`, stock })) });
    const modal = await openStores(page);

    await expect(modal.getByText('Stokta 2 adet mevcut.')).toHaveCSS('color', 'rgb(142, 80, 43)');
    await expect(modal.getByText('Stokta 3 adet mevcut.')).toHaveCSS('color', 'rgb(44, 163, 0)');
    // A list of patterns also fixes the number of links: one telephone link for each store and no
    // map link, since both positions are null.
    await expect(modal.getByRole('link')).toHaveText([/0212/, /0212/]);
  });

  // The last number is the count of alerts. An empty list is a valid answer without a message, but
  // a body that is no list counts as a failure even with status 200.
  for (const [what, answer, messages] of [
    ['no store', { status: 200, body: [] }, 0],
    ['a failure', { status: 500 }, 1],
    ['an answer that is no list', { status: 200, body: { results: [] } }, 1],
  ] as const) {
    test(`has no search after ${what}, and closes by its header`, async ({ page, shop, launch }) => {
      await launch({ link: DRESS });
      shop.fail({ ...STOCK, ...answer });
      const modal = await openStores(page);
      await expect(modal).toBeVisible();
      // Waits for the answer to be dealt with, as the zero alerts of the empty list would also be
      // found while loading.
      await expect(modal.getByRole('progressbar')).toHaveCount(0);

      await expect(modal.getByRole('alert')).toHaveCount(messages);
      await expect(modal.getByRole('textbox')).toHaveCount(0);
      // The button on the page has the same name, so the search is kept within the dialog.
      await modal.getByRole('button', { name: TITLE }).tap();
      await expect(modal).toHaveCount(0);
    });
  }
});
