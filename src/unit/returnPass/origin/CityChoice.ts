import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { askHost, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { type Province, ProvinceList } from "./ProvinceList";

interface City {
  cityName: string;
}

const askCities = ({ value }: Province) =>
  listed(askHost<City[]>("tessel-app-api/app/basedata/getCityByProvinceCode", { provinceCode: value }));

/** A province and one of its cities, being chosen. */
export class CityChoice {
  isOpen = false;
  title = "选择城市";
  /** By their places on the wheels. */
  province = 0;
  city = 0;
  /** Each province has a record of its own, so a late answer never gives its cities to another one. */
  cities: Loaded<City[]>;

  /** `refused` tells the resident. */
  constructor(private readonly refused: (answer: Refused) => void) {
    this.cities = this.citiesOf(ProvinceList[0]);
    makeStore(this, { plain: ["refused"], ref: ["cities"] });
  }

  private citiesOf(province: Province): Loaded<City[]> {
    const cities: Loaded<City[]> = new Loaded(
      () => askCities(province),
      answer => this.isOpen && this.cities === cities && this.refused(answer),
    );
    return cities;
  }

  showDialog(title: string): void {
    this.title = title;
    this.isOpen = true;
    this.onProvinceSelected(0);
  }

  hide(): void {
    this.isOpen = false;
  }

  onProvinceSelected(place: number): void {
    this.province = place;
    this.city = 0;
    this.cities = this.citiesOf(ProvinceList[place]);
    this.cities.load();
  }

  onCitySelected(place: number): void {
    this.city = place;
  }

  /** "广东省-广州市", or the province alone where it has no cities. Nothing while they may still come. */
  get text(): string | undefined {
    const { data, hasFailed } = this.cities;
    if (!data && !hasFailed) return undefined;
    const { provinceName } = ProvinceList[this.province];
    const city = data?.[this.city]?.cityName;
    return city ? `${provinceName}-${city}` : provinceName;
  }
}
