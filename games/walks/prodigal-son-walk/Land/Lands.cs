namespace Kelmo.Games.OFilhoProdigo;

/// <summary>How the five levels look: from the city in the early light to the farm on which the sun shines.</summary>
/// <param name="Road">What one walks on.</param>
/// <param name="Beside">Under walls and trees.</param>
/// <param name="Trees">The letter 't' of its file, by turns.</param>
/// <param name="Light">Lies over everything.</param>
sealed record Land(Soil Road, Soil Beside, Picture[] Trees, SKColor Light)
{
    static readonly SKColor city = Mix(Sand, Rose, 0.35f), pass = Mix(Lilac, Linen, 0.45f);

    static readonly Land[] all =
    [
        new(Soil.Marble, Soil.Rock, [Above.Cypress], Clear(Lilac, 0.2f)),
        new(Soil.Sand, Soil.Stubble, [Above.Bush, Above.Rock, Above.DryBush, Above.Palm], Clear(Rose, 0.16f)),
        new(Soil.Sand, Soil.Rock, [Above.Bush], Clear(Rose, 0.1f)),
        new(Soil.Sand, Soil.Grass, [Above.Tree, Above.Bush, Above.Tree, Above.OliveTree], Clear(Sun, 0.05f)),
        new(Soil.Sand, Soil.Grass, [Above.FruitTree, Above.Bush, Above.FruitTree], Clear(Sun, 0.08f)),
    ];

    public static Land Of(int level) => all[level - 1];

    public Field Field(LevelMap map) => new(map)
    {
        Path = Road, Under = Beside, Barred = "~HUFg",
        Walls = { ['#'] = joined => Above.Wall(Fabric.Brick, joined, city), ['-'] = Above.Fence, ['r'] = joined => Above.Wall(Fabric.Rock, joined, pass) },
        Trees = { ['t'] = Trees, ['w'] = [Above.Well] },
        Floors = { ['~'] = Soil.Water, ['_'] = Soil.Water, ['H'] = Beside, ['U'] = Beside, ['g'] = Beside },
    };
}
