/*
 * Shows the header with both sides, with either one left out and with a long title, then the
 * notice for a module that isn't supported and a piece of HTML.
 */
import { BasketBadge, Text } from '@/framework/ui/components';
import { Header, HtmlContent, UnsupportedModule } from '@/framework/ui/kit';
import { LONG, Sample, Section } from '@/tests/gallery/Section';

/**
 * The script would set the document's title to 'ran', so the title tells whether it was executed.
 */
const HTML = `<p>Plain, <b>bold</b> and <a href="https://example.com/">linked</a>.</p>
<table><thead><tr><th>Size</th><th>Waist</th></tr></thead><tbody><tr><td>${LONG.en}</td><td>70</td></tr></tbody></table>
<ul><li>Linen</li><li>Cotton</li></ul><ol><li>Wash</li><li>Dry</li></ol><script>document.title = 'ran'</script>`;

/**
 * Returns a function because `bodyContent` expects one to draw the title with, not a finished
 * element.
 */
const title = (words: typeof LONG | string) => () => (
  <Text role="heading" className="components.header.views.body.title" numberOfLines={1}>
    {words}
  </Text>
);

export const Headers = () => (
  <Section>
    <Header bodyContent={title('Both sides')} />
    <Header bodyContent={title('No right side')} excludeRight />
    <Header bodyContent={title('No left side')} excludeLeft rightContent={(renderButton) => renderButton('basket')} />
    <Header bodyContent={title(LONG)} rightContent={() => <BasketBadge />} />
    <Sample name="UnsupportedModule">
      <UnsupportedModule moduleName="Maps" />
    </Sample>
    <Sample name="HtmlContent">
      <HtmlContent content={HTML} />
    </Sample>
  </Section>
);
