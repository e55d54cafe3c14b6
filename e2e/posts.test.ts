import { expect, test } from 'vitest';
import { drawPicture } from '../sandbox/pictures';
import { handsOn, openBrowser } from './browser';

const { openPage } = openBrowser();

const TITLE = '阳台上的第一颗番茄';
const TITLE_FIELD = '填写标题会有更多赞哦～（必填）';

test('a post is saved and published; a second user finds it, likes it and gets an answer to a comment', async () => {
  const page = await openPage('/Browse', { user: '13800000001' });
  const author = handsOn(page);
  await author.press('发布');
  await author.press('添加图片或视频');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), author.press('上传图片')]);
  const buffer = Buffer.from((await drawPicture('avatar/1.png')).body);
  await chooser.setFiles(['a.png', 'b.png'].map((name) => ({ name, mimeType: 'image/png', buffer })));
  await author.see('封面');
  await author.fill(TITLE_FIELD, TITLE);
  await author.press('添加标签');
  await author.press(/^#应季水果/);
  await author.press('保存并退出');
  await author.press('确认');

  await page.goto('/BrowsePut');
  await author.see('应季水果');
  expect(await page.getByPlaceholder(TITLE_FIELD).inputValue()).toBe(TITLE);
  await author.press('发布');
  await author.see('发布成功');

  const other = await openPage('/Browse', { user: '13800000003' });
  const reader = handsOn(other);
  await reader.press('美食', 'tab');
  await reader.fill('请搜索', '阳台');
  await other.keyboard.press('Enter');
  await reader.see('没有更多了');
  await reader.press(`点赞 ${TITLE}`);
  await reader.press(new RegExp(`^${TITLE}`));
  await reader.see('这是一片评论的荒地');
  await other.getByPlaceholder('爱评论的人运气都不差～').click();
  await other.keyboard.type('种了多久？\n');
  await reader.see('评论成功');

  await page.goto(other.url());
  await author.press(/^阿满 种了多久/);
  await author.press('回复');
  await page.locator('[placeholder="回复@阿满"]:focus').waitFor();
  await page.keyboard.type('三个月\n');
  await author.see('评论成功');

  await other.reload();
  await reader.see('三个月');
  await reader.see('共2条评论');
  await page.goto('/Browse');
  expect(await page.getByRole('button', { name: `点赞 ${TITLE}` }).innerText()).toBe('1');
});
