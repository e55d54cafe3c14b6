/** Shared colours that the palette lacks: its keys are fixed. */
export const colors = {
  /** Cards, bars, sheets, fields, and pages that are white all over. */
  surface: '#fff',
  /** Texts, icons and marks on a colour or a picture; also the rings around portraits. */
  inverse: '#fff',
  /** Lines and outlines where the palette's `border` is too faint. */
  outline: '#ddd',
  /** Behind videos, the camera and enlarged pictures. */
  mediaGround: '#000',
  /** Between the palette's `text` and `textLight`. */
  textSecondary: '#666666',
  /** Placeholders, notes and idle marks. */
  textHint: '#898989',
  /** The accent of the merchant's screens, and the background of what is chosen there. */
  merchant: '#19D1A7',
  merchantLight: '#19D1A733',
  /** The accent of the back office; also of the merchant's after-sale buttons. */
  office: '#0065F6',
  /** Sums of orders, as merchants and operators see them. */
  amount: '#FF3D3D',
  /** What a merchant's form lacks, or an audit has refused. */
  invalid: '#FF3D3D',
} as const;
