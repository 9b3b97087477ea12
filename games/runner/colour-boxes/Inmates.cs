namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Who sits in the prison with the two friends: one for each letter of the name JESUS.</summary>
static class Inmates
{
    /// <summary>Who sings first. Peter and John were locked up for Jesus too, and have a week of their own.</summary>
    public static (Figure First, Figure Second) Friends => IsOfPeter ? (Cast.Peter, Cast.John) : (Cast.Paul, Cast.Silas);

    public static bool IsOfPeter => AppController.SELECTED_WEEK == AppConstants.Theme.pedroejoao;

    public static readonly Figure[] Others =
    [
        Cast.Prisoner,
        Cast.Prisoner with { Cloth = Mix(Lake, Linen, 0.4f), Skin = Honey, HairColour = Chestnut },
        Cast.Prisoner with { Cloth = Mix(Apricot, Linen, 0.4f), Skin = Walnut, Hair = Hair.Curly },
        Cast.Prisoner with { Cloth = Mix(Olive, Linen, 0.4f), Skin = Peach, HairColour = Clay },
        Cast.Prisoner with { Cloth = Mix(Lilac, Linen, 0.3f), Skin = Almond, HairColour = Silver },
    ];
}
