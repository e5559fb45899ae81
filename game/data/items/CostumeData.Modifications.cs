namespace Master;

public static partial class GameData
{
    // What pockets, plates and the like change when they are sewn in, and change back when they come off.
    public partial class CostumeData
    {
        /// <summary>All that an inventory shows.</summary>
        const int MostCells = 20;

        static readonly Dictionary<int, (float Weight, int Price, float Melee, float Gun)> modifications = new()
        {
            [Rainproof] = (0.4f, 0, 0, 0),
            [Pockets] = (0.6f, 3, 0, 0),
            [Padding] = (0.4f, 4, 0.15f, 0),
            [Plates] = (0.4f, 4, 0, 0.1f),
        };

        public void Modify(IEnumerable<int> numbers)
        {
            foreach (int number in numbers)
            {
                gm.Add(number);
                Fit(number, 1);
                if (number == Pockets) carrymax = Math.Min(carrymax + 2, MostCells);
            }
        }

        /// <summary>Takes all modifications off.</summary>
        void Strip()
        {
            foreach (int number in Enumerable.Reverse(gm)) Fit(number, -1);
            if (gm.Contains(Pockets)) carrymax = BaseData.CostumeData[index].carrymax;
            gm.Clear();
        }

        void Fit(int number, int sign)
        {
            var part = modifications[number];
            weight += sign * part.Weight;
            price += sign * part.Price;
            meleereg += sign * part.Melee;
            gunreg += sign * part.Gun;
        }
    }
}
