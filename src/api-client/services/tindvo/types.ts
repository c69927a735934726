/** An article about a scam or a security breach that is going on. */
export type TindvoArticle = {
  id: string;
  title?: string;
  leadText?: string;
  /** Markup. */
  body?: string;
  /** The address of a picture. */
  mainImage?: string;
  publishDate?: Date;
  /** The first one is the article's topic. */
  articleTags?: string[];
};
