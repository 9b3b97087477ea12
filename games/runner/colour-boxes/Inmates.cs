namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Who sits in the prison with Paul and Silas: one for each letter of the name JESUS.</summary>
static class Inmates
{
    public static readonly Figure[] Others =
    [
        Cast.Prisoner,
        Cast.Prisoner with { Cloth = Mix(Lake, Linen, 0.4f), Skin = Honey, HairColour = Chestnut },
        Cast.Prisoner with { Cloth = Mix(Apricot, Linen, 0.4f), Skin = Walnut, Hair = Hair.Curly },
        Cast.Prisoner with { Cloth = Mix(Olive, Linen, 0.4f), Skin = Peach, HairColour = Clay },
        Cast.Prisoner with { Cloth = Mix(Lilac, Linen, 0.3f), Skin = Almond, HairColour = Silver },
    ];
}
