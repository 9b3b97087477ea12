/*
 * Sets up figures as shared values, filled once when the class is first used, together with two
 * small painters for what some of them wear or carry on the head. A figure gets such a painter
 * through OnHead and hands it a pen when it is drawn. Brothers makes ten men from ten colours,
 * where the colour gives cloth and stripes, and the place in the list gives beard and skin. Plum,
 * at index 4, gets a full beard (4 % 4 = 0) and almond skin (4 % 3 = 1). A colour put in between
 * therefore changes the faces of all that follow.
 */
namespace Art;

// From the garden to Joseph in Egypt.
public static partial class Cast
{
    /// <summary>
    /// Copies stand below the figure they come from, since the fields are filled in this order. A
    /// copy has to undo what no longer fits: AdamInFur turns the short sleeves off again and drops
    /// the wrap, while EveInFur has no wrap to drop and keeps the flower and the size of 0.95.
    /// JosephInLinen likewise clears the rainbow and the milk-white under layer and stays at 0.92.
    /// JosephInEgypt is built anew, so a change to Joseph doesn't reach him. BrickCarrier has a
    /// stance of his own with the right hand high at (50, -134), which belongs to the basket on his
    /// head.
    /// </summary>
    public static readonly Figure
        Adam = new()
        {
            Skin = Almond, Hair = Hair.Curly, HairColour = Chestnut, Beard = Beard.Short,
            Wear = Wear.Tunic, ShortSleeves = true, Cloth = Olive, Pattern = Pattern.Leaves, Under = null, Wrap = Cypress,
        },
        Eve = new()
        {
            Skin = Almond, Hair = Hair.Long, HairColour = Cocoa, Lashes = true, OnHead = FlowerInHair,
            Size = 0.95f, Wear = Wear.Tunic, ShortSleeves = true, Cloth = Meadow, Pattern = Pattern.Leaves, Under = null,
        },
        /// <summary>In the warm clothes that God made for them before they left the garden.</summary>
        AdamInFur = Adam with { Wear = Wear.Robe, ShortSleeves = false, Cloth = Clay, Pattern = Pattern.Fur, Wrap = null, Belt = Cocoa },
        EveInFur = Eve with { Wear = Wear.Robe, ShortSleeves = false, Cloth = Sand, Pattern = Pattern.Fur, Belt = Cocoa },
        Angel = new()
        {
            Skin = Walnut, Hair = Hair.Curly, HairColour = Cocoa, Head = Head.Band, HeadCloth = Sun,
            Cloth = Milk, Trim = Sun, Belt = Sun, Wings = Milk, Stance = Pose.Welcome,
        },

        Noah = new()
        {
            Skin = Almond, Hair = Hair.Fringe, HairColour = Silver, Beard = Beard.Long, Old = true,
            Cloth = Clay, Under = Linen, Trim = Linen, Belt = Chestnut, InRight = Held.Hammer, Stance = Pose.Hold,
        },
        NoahsWife = Woman(Almond, Sun, Brick) with { HairColour = Silver, Old = true, InRight = Held.Basket, Stance = Pose.Hip },
        Shem = Worker(Denim) with { Skin = Walnut, HairColour = Cocoa, Beard = Beard.Short, InRight = Held.Saw },
        Ham = Worker(Brick) with { Hair = Hair.Curly, InRight = Held.Hay },
        Japheth = Worker(Olive) with
        {
            Skin = Honey,
            HairColour = Clay,
            Beard = Beard.Moustache,
            InRight = Held.PaintPot,
            Stance = Pose.Hip,
        },
        ShemsWife = Woman(Walnut, Meadow, Plum),
        HamsWife = Woman(Honey, Rose, Lake),
        JaphethsWife = Woman(Peach, Sky, Coral) with { HairColour = Clay },

        BrickMaker = Worker(Clay) with { Head = Head.Band, HeadCloth = Linen, InRight = Held.Bricks, Stance = Pose.Carry },
        MasterBuilder = Worker(Plum) with
        {
            Skin = Walnut,
            HairColour = Cocoa,
            Wear = Wear.Robe,
            Head = Head.Cap,
            HeadCloth = Sun,
            Beard = Beard.Full,
            InRight = Held.Scroll,
        },
        BrickCarrier = Worker(Lake) with { OnHead = BasketOnHead, Stance = Pose.Stand with { Right = new(50, -134) } },
        RopePuller = Worker(Apricot) with { Skin = Honey, Beard = Beard.Moustache, InRight = Held.Rope },

        Abraham = new()
        {
            Skin = Almond, HairColour = Silver, Beard = Beard.Long, Old = true, Head = Head.Cloth, HeadCloth = Sand, HeadTrim = Lake,
            Cloth = Lake, Under = Linen, Trim = Sand, Belt = Sand, InRight = Held.Staff, HeldBehind = true, Stance = Pose.Hold,
        },
        Sarah = Woman(Almond, Lilac, Lake) with { HairColour = Silver, Old = true },
        Jacob = new()
        {
            Skin = Almond, Hair = Hair.Fringe, HairColour = Silver, Beard = Beard.Long, Old = true,
            Cloth = Cypress, Under = Linen, Trim = Straw, Belt = Straw, InRight = Held.WalkingStick, Stance = Pose.Hip,
        },
        /// <summary>Joseph in his coat of many colours.</summary>
        Joseph = new()
        {
            Size = 0.92f, Skin = Honey, Hair = Hair.Curly, HairColour = Chestnut, Cloth = Meadow, Pattern = Pattern.Rainbow, Under = Milk,
        },
        /// <summary>After his brothers took the coat away from him.</summary>
        JosephInLinen = Joseph with { Cloth = Linen, Pattern = Pattern.None, Under = null, Belt = Chestnut },
        /// <summary>Later, when he rules over Egypt.</summary>
        JosephInEgypt = new()
        {
            Skin = Honey, Hair = Hair.Bob, HairColour = Cocoa, Head = Head.Band, HeadCloth = Sun,
            Cloth = Milk, Trim = Lake, Belt = Sun, Collar = Sun, InRight = Held.Sceptre, Stance = Pose.Hold,
        },
        Pharaoh = new()
        {
            Skin = Almond, Head = Head.Striped, HeadCloth = Denim, HeadTrim = Sun, Cloth = Milk, Trim = Sun, Belt = Denim, Collar = Lake,
            Mood = Mood.Calm, InRight = Held.Sceptre, Stance = Pose.Hold,
        },
        Trader = new()
        {
            Skin = Honey, Beard = Beard.Moustache, Head = Head.Turban, HeadCloth = Lilac, Cloth = Apricot, Trim = Plum, Belt = Plum,
            Cloak = Plum, InRight = Held.Rope, Stance = Pose.Hold,
        },
        PrisonGuard = new()
        {
            Skin = Honey, Beard = Beard.Full, Head = Head.Cap, HeadCloth = Heather, HeadTrim = Chestnut, Wide = 1.12f, Mood = Mood.Calm,
            Cloth = Heather, Trim = Chestnut, Belt = Chestnut, InRight = Held.Keys, Stance = Pose.Hold,
        };

    /// <summary>Joseph's brothers, told apart by the stripes of their head cloths.</summary>
    public static readonly IReadOnlyList<Figure> Brothers =
    [
        .. new[] { Coral, Sun, Lake, Meadow, Plum, Denim, Apricot, Rose, Cypress, Brick }.Select((colour, i) => Man(colour) with
        {
            Head = Head.Striped, HeadCloth = Linen, HeadTrim = colour, Cloth = Mix(colour, Clay, 0.35f), Trim = Linen,
            Beard = (i % 4) switch { 0 => Beard.Full, 1 => Beard.Short, 2 => Beard.Moustache, _ => Beard.None },
            Skin = i % 3 == 0 ? Honey : Almond,
        }),
    ];

    /// <summary>
    /// Given to Eve as OnHead, and EveInFur has it through the copy.
    /// </summary>
    static void FlowerInHair(Pen pen)
    {
        // The petals come first, since the yellow middle lies on top of them. Both share the
        // centre (28, -24), so they have to be moved together.
        pen.Fill(Shape.Fluff(28, -24, 11, 11, 5), Coral, 3);
        pen.Mark(Shape.Oval(28, -24, 4.6f, 4.6f), Sun);
    }

    /// <summary>
    /// The load is painted around its own zero point, then lifted by 58 and enlarged by 1.25. The
    /// rim at -4 therefore ends up at -58 - 5 = -63, and the tops of the bricks at -58 - 17.5 =
    /// -75.5. Sizes inside are those before enlarging.
    /// </summary>
    static void BasketOnHead(Pen pen) => pen.At(0, -58, 1.25f, () =>
    {
        // Three bricks, each 17 wide and 16 apart, so neighbours overlap by 1 and show no gap.
        // Together they reach from -24 to 25, inside the rim that goes from -31 to 31.
        foreach (float x in new[] { -15f, 1, 17 }) pen.Fill(Shape.Box(x - 9, -14, 17, 12, 2), Brick, 2);
        // Painted after the bricks: they reach down to -2 and the rim begins at -4, so the basket
        // hides their lower edges and they seem to stand in it.
        pen.Fill(Shape.Svg($"M-31 -4H31L22 18Q0 22 -22 18Z"), Straw, 5);
    });
}
