import type { BlogPost } from '@/shell/api/app/blog';
import { NavigationService } from '@/shell/navigation/service';
import { BlogTypeEnum } from '../enums';

/** `searchText` also narrows the videos that follow an opened one. */
export function openPost({ id, type, firstTagId, secondTagId }: BlogPost, searchText = '') {
  if (type === BlogTypeEnum.TEXT) NavigationService.navigate('BrowseDetail', { id });
  if (type === BlogTypeEnum.VIDEO)
    NavigationService.navigate('BrowseVideoDetail', {
      id,
      firstTagId,
      secondTagId,
      ...(searchText && { title: searchText }),
    });
}
