export interface PageHeadingPort {
  /**
   * To be called when another page has come into view. Names the browser's page after `title` or, without one, after the
   * first heading of the new page, and takes screen readers to that heading.
   */
  announcePage(title: string | undefined): void;
}
