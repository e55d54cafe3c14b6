import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { getAreas } from '@/widgets/data/areas';
import { AreaLevelEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { AreaPage, AreaTile, AreaTiles } from './AreaTiles';

/** The second step of an application: a city of the province. */
export function AgentPEdit({ route }: ScreenProps<'AgentPEdit'>) {
  const { id, name } = route.params;
  const { value: cities = [], ...state } = useLoad(() => getAreas(AreaLevelEnum.CITY, id), [id]);
  return (
    <AreaPage province={name}>
      {!cities.length && <Pending {...state} />}
      <AreaTiles>
        {cities.map(({ value, label }) => (
          <AreaTile
            key={value}
            label={label}
            onPress={() => NavigationService.navigate('AgentCEdit', { id: value, name: label, pName: name })}
          />
        ))}
      </AreaTiles>
    </AreaPage>
  );
}
