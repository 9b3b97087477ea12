namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Who peeps out of the grass in a level. A couple's place in the list is its id.</summary>
/// <param name="Rows">How many heads are in each row, the upper one first.</param>
sealed record OD1_LevelSettings(int[] Rows, params (Animal He, Animal She)[] Couples)
{
    /// <summary>First those who are alike but for her flower; later he and she differ. Never cow and goat together, which have the same coat.</summary>
    static readonly OD1_LevelSettings[] usual =
    [
        new([4, 4], Of(Animals.Elephant), Of(Animals.Giraffe), Of(Animals.Monkey), Of(Animals.Frog)),
        new([5, 5, 4], Of(Animals.Lion), Of(Animals.Ox), Of(Animals.Frog), Of(Animals.Camel), Of(Animals.Rabbit), Of(Animals.Horse), Of(Animals.Owl)),
        new([7, 7, 6],
            Of(Animals.Stag), Of(Animals.Ram), Of(Animals.Lion), Of(Animals.Ox), Of(Animals.Rooster),
            Of(Animals.Elephant), Of(Animals.Giraffe), Of(Animals.Frog), Of(Animals.Bear), Of(Animals.Pig)),
    ];

    /// <summary>For the smallest: fewer heads, and so larger ones, and all couples are alike but for her flower.</summary>
    static readonly OD1_LevelSettings[] small =
    [
        new([3, 3], Of(Animals.Elephant), Of(Animals.Giraffe), Of(Animals.Frog)),
        new([4, 4], Of(Animals.Monkey), Of(Animals.Camel), Of(Animals.Bear), Of(Animals.Pig)),
        new([5, 5], Of(Animals.Elephant), Of(Animals.Rabbit), Of(Animals.Horse), Of(Animals.Owl), Of(Animals.Frog)),
    ];

    /// <summary>Of the child who plays.</summary>
    public static OD1_LevelSettings[] All => AppController.IsOneOfTheSmallest ? small : usual;

    public static (Animal He, Animal She) Of(Animal he) => Animals.Couples.First(couple => couple.He == he);
}
