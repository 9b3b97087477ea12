/*
 * Holds the seven people as fixed data, read by the menu, the tutorial, the game and the closing
 * scene. Each entry dresses a shared wooden base figure, and the People constructor makes a
 * Figurine of the result and takes the pictures for the three cards from it.
 */
namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>The seven people in the order in which they are built. Their words stand in the texts under the same name.</summary>
sealed class MRC_PeopleSettings
{
    /// <summary>
    /// Must stay above Peoples: static fields are filled in the order in which they stand, and
    /// every entry there starts from this one.
    /// </summary>
    static readonly Figure wooden = new() { Skin = Honey, HairColour = Chestnut };

    /// <summary>
    /// The index carries meaning: MRC_GameManager counts through it, finds the carved figure and
    /// the shelf place by it, and loads Victory after the last entry. The king must stay first and
    /// the child last, because the tutorial, the icon and the closing picture take them by
    /// position.
    /// </summary>
    public static readonly IReadOnlyList<People> Peoples =
    [
        new("king", wooden with
        {
            Hair = Hair.Short, Beard = Beard.Full, Head = Art.Head.Crown,
            Cloth = Pomegranate, Under = Sun, Trim = Sun, Belt = Sun, Collar = Milk, InRight = Held.Sceptre, Boots = Sun,
        }),
        new("soldier", wooden with
        {
            Skin = Peach, Head = Art.Head.Plumed, HeadTrim = Denim, Mood = Mood.Calm,
            Wear = Wear.Armour, Cloth = Denim, Trim = Denim, InLeft = Held.BlueShield, Boots = Brick,
        }),
        new("baker", wooden with
        {
            Skin = Almond, HairColour = Cocoa, Hair = Hair.Short, Beard = Beard.Moustache, OnHead = Pictures.BakersHat,
            Cloth = Sky, Pattern = Pattern.Stripes, Trim = Denim, Apron = Milk, InRight = Held.Bread, Boots = Chestnut,
        }),
        new("shepherd", wooden with
        {
            Skin = Walnut, HairColour = Cocoa, Beard = Beard.Short, Head = Art.Head.StrawHat, HeadCloth = Straw, HeadTrim = Olive,
            Wear = Wear.Tunic, Cloth = Silver, Pattern = Pattern.Fur, Under = null, Belt = Chestnut, InRight = Held.Flute, Boots = Olive,
        }),
        new("fisherman", wooden with
        {
            Hair = Hair.Curly, HairColour = Silver, Old = true, Beard = Beard.Full, Head = Art.Head.Cap, HeadCloth = Lake,
            Cloth = Lake, Pattern = Pattern.Bands, Trim = Milk, InRight = pen => pen.At(2, -26, 0.9f, () => Held.Fish(pen)), Boots = Apricot,
        }),
        new("merchant", wooden with
        {
            Skin = Walnut, HairColour = Cocoa, Beard = Beard.Full, Head = Art.Head.Turban, HeadCloth = Plum, HeadTrim = Sun,
            Cloth = Lilac, Pattern = Pattern.Leaves, Wrap = Plum, Trim = Plum, InRight = Held.Pearl, Boots = Plum,
        }),
        new("child", wooden with
        {
            Skin = Almond, HairColour = Cocoa, Hair = Hair.Braids, Lashes = true, Mood = Mood.Laugh,
            Wear = Wear.Tunic, Cloth = Coral, Pattern = Pattern.Flowers, Trim = Sun, InRight = Held.ToyLamb, ShortSleeves = true,
        }),
    ];

    /// <summary>One of the three cards of a person.</summary>
    public sealed record BodyPart(string Name, Picture SlotImage, MRC_Item.BodyPart SlotPart);

    public sealed class People
    {
        /// <summary>
        /// BodyParts must keep the order head, torso, legs. It follows the values 1 to 3 of
        /// MRC_Item.BodyPart less one, and LoadAllImages deals entries 0 to 2 as the person's own
        /// cards.
        /// </summary>
        public People(string name, Figure person)
        {
            Name = name;
            Figurine = new Figurine(person);
            BodyParts =
            [
                new($"{name}.head", Figurine.Head, MRC_Item.BodyPart.Head),
                new($"{name}.torso", Figurine.Torso, MRC_Item.BodyPart.Torso),
                new($"{name}.legs", Figurine.Legs, MRC_Item.BodyPart.Legs),
            ];
        }

        public string Name { get; }

        public Figurine Figurine { get; }

        public BodyPart[] BodyParts { get; }

        public Picture FigurineImage => Figurine.Whole;

        public string TittleMessage => Texts.Get(Name);

        /// <summary>
        /// Looked up by key at each reading; for the king the key is king.message.
        /// </summary>
        public string Message => Texts.Get($"{Name}.message");
    }
}
