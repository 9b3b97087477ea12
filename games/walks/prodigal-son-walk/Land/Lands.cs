namespace Kelmo.Games.OFilhoProdigo;

/// <summary>How the five levels look: from the dark city to the farm on which the sun rises.</summary>
/// <param name="Road">What one walks on.</param>
/// <param name="Beside">Under walls and trees.</param>
/// <param name="Trees">The letter 't' of its file, by turns.</param>
/// <param name="Light">Lies over everything.</param>
/// <param name="Front">Reaches into the view from the lower right corner.</param>
sealed record Land(Soil Road, Soil Beside, Picture[] Trees, SKColor Light, Picture Front, float FrontSize)
{
    static readonly SKColor city = Mix(Denim, Mushroom, 0.55f), pass = Mix(Mix(Heather, Mushroom, 0.25f), Plum, 0.25f);

    /// <summary>A large one close in front.</summary>
    static readonly Picture rock = Above.Wall(Fabric.Rock, Sides.None, pass);

    static readonly Land[] all =
    [
        new(Soil.Marble, Soil.Rock, [Above.Cypress], Clear(Mix(Night, Denim, 0.35f), 0.46f), Pictures.Post, 1.5f),
        new(Soil.Stubble, Soil.Sand, [Above.DryBush, Above.Rock, Above.DryBush, Above.Palm], Clear(Mix(Night, Heather, 0.5f), 0.36f), Above.Rock, 3.6f),
        new(Soil.Sand, Soil.Rock, [Above.Thorns], Clear(Mix(Heather, Night, 0.3f), 0.26f), rock, 3),
        new(Soil.Earth, Soil.Grass, [Above.Tree, Above.Bush, Above.Tree, Above.OliveTree], Clear(Mix(Rose, Heather, 0.4f), 0.22f), Above.Tree, 3.2f),
        new(Soil.Sand, Soil.Grass, [Above.FruitTree, Above.Bush, Above.FruitTree], Clear(Mix(Sun, Rose, 0.3f), 0.1f), Above.FruitTree, 3.2f),
    ];

    public static Land Of(int level) => all[level - 1];

    public Field Field(LevelMap map) => new(map)
    {
        Path = Road, Under = Beside, Barred = "~HUFg",
        Walls = { ['#'] = joined => Above.Wall(Fabric.Brick, joined, city), ['-'] = Above.Fence, ['r'] = joined => Above.Wall(Fabric.Rock, joined, pass) }, Trees = { ['t'] = Trees, ['w'] = [Above.Well] },
        Floors = { ['~'] = Soil.Water, ['_'] = Soil.Water, ['H'] = Beside, ['U'] = Beside, ['g'] = Beside },
    };
}
