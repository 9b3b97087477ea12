/*
 * Builds ready-made figures, once, when the class is first used, for other code to draw or to
 * copy. Most start from a shared base such as Man, Old or Child and change only what sets them
 * apart; what a with block doesn't name stays as the base has it. The children at the end form a
 * list of six, where two wear the same kind of cap and differ by its colour. The language sets no
 * order between the parts of a partial class, so a figure here shouldn't be copied from a field in
 * another part.
 */
namespace Art;

// After Easter: to Rome and all the world.
public static partial class Cast
{
    /// <summary>
    /// These fields are filled from top to bottom, so a copy has to stand below the figure that it
    /// copies. ManAtTheGateHealed takes curly hair, patches and cloth from ManAtTheGate, and a
    /// change there reaches both; it names InRight = null because the bowl would otherwise come
    /// along. Null takes away what the base may have set, as with the belt of Thinker or the right
    /// hand of Julius. What is held and the stance are set apart from each other, so whoever
    /// changes the one should look at the other: firewood goes with Carry, a bowl with Sit.
    /// </summary>
    public static readonly Figure
        Paul = new()
        {
            Skin = Honey, HairColour = Cocoa, Beard = Beard.Full, Cloth = Brick, Under = Linen, Trim = Sand, Belt = Chestnut, Wrap = Sand,
            InRight = Held.Scroll, Stance = Pose.Hold,
        },
        Silas = Man(Denim) with { Hair = Hair.Curly, HairColour = Cocoa, Scarf = Pomegranate },
        PaulsCompanion = Man(Olive) with
        {
            Head = Head.Cloth,
            HeadCloth = Sand,
            HeadTrim = Olive,
            InRight = Held.Lantern,
            Stance = Pose.Hold,
        },
        Ananias = Old(Sky) with
        {
            Head = Head.Cloth,
            HeadCloth = Milk,
            HeadTrim = Sky,
            Beard = Beard.Full,
            Trim = Milk,
            Stance = Pose.Welcome,
        },
        Dionysius = Man(Milk) with
        {
            Head = Head.Wreath,
            HeadCloth = Olive,
            HairColour = Mushroom,
            Beard = Beard.Full,
            Trim = Lake,
            Wrap = Lake,
        },
        Damaris = Woman(Honey, Sky, Denim) with
        {
            Head = Head.None,
            Hair = Hair.Bun,
            HairColour = Cocoa,
            Trim = Sun,
            Belt = Sun,
            Collar = Sun,
        },
        Thinker = Old(Milk) with { Trim = Straw, Wrap = Linen, Belt = null, Mood = Mood.Calm, Stance = Pose.Think },
        VaseMerchant = Man(Coral) with
        {
            Skin = Walnut,
            HairColour = Cocoa,
            Beard = Beard.Moustache,
            Head = Head.Cap,
            HeadCloth = Sun,
            InRight = Held.Jar,
            Stance = Pose.Hip,
        },
        Julius = Armed(Pomegranate) with
        {
            Skin = Honey,
            Beard = Beard.Short,
            HairColour = Cocoa,
            Mood = Mood.Happy,
            InRight = null,
            Stance = Pose.Stand,
        },
        Islander = Man(Meadow) with
        {
            Skin = Walnut,
            Hair = Hair.Curly,
            HairColour = Cocoa,
            Beard = Beard.None,
            Pattern = Pattern.Flowers,
            Collar = Coral,
            InRight = Held.Firewood,
            Stance = Pose.Carry,
        },
        Jailer = Man(Heather) with
        {
            Wide = 1.12f,
            Beard = Beard.Full,
            HairColour = Cocoa,
            Head = Head.Cap,
            HeadCloth = Chestnut,
            HeadTrim = Straw,
            Trim = Chestnut,
            InRight = Held.Keys,
            Stance = Pose.Hold,
        },
        Prisoner = Man(Linen) with { Hair = Hair.Wild, Pattern = Pattern.Bands, Trim = null, Belt = null, Mood = Mood.Sad },
        /// <summary>He begs at the gate called Beautiful, until he jumps.</summary>
        ManAtTheGate = Man(Mushroom) with
        {
            Hair = Hair.Curly,
            Pattern = Pattern.Patches,
            Trim = null,
            InRight = Held.Bowl,
            Stance = Pose.Sit,
        },
        ManAtTheGateHealed = ManAtTheGate with { Mood = Mood.Laugh, InRight = null, Stance = Pose.Cheer },

        /// <summary>At home with Kiro and Nuva.</summary>
        KirosFather = Man(Olive) with
        {
            Skin = Honey,
            HairColour = Cocoa,
            Beard = Beard.Moustache,
            Head = Head.Cap,
            HeadCloth = Denim,
            HeadTrim = Sky,
            InRight = Held.Lantern,
            Stance = Pose.Hold,
        },
        Grandfather = Old(Plum) with { Skin = Honey, Beard = Beard.Full, Glasses = true, InRight = Held.WalkingStick, Stance = Pose.Hip },
        /// <summary>Wisdom, as a kind lady.</summary>
        Wisdom = Woman(Almond, Sky, Lilac) with
        {
            Head = Head.Wreath,
            HeadCloth = Coral,
            Hair = Hair.Long,
            Trim = Sun,
            Belt = Sun,
            Cloak = Sky,
            InRight = Held.OilLamp,
            Stance = Pose.Hold,
        };

    /// <summary>Children of many lands, each with another hat.</summary>
    public static readonly IReadOnlyList<Figure> ChildrenOfTheWorld =
    [
        Child(Peach) with
        {
            Hair = Hair.Short, HairColour = Straw, Head = Head.Cap, HeadCloth = Denim, HeadTrim = Milk, Cloth = Coral,
            Wear = Wear.Tunic, Legs = Night, Boots = Chestnut,
        },
        Child(Walnut) with { Hair = Hair.Curly, Head = Head.Turban, HeadCloth = Sun, Cloth = Lake, Trim = Sun },
        Child(Honey) with
        {
            Hair = Hair.Braids, Lashes = true, Head = Head.StrawHat, HeadCloth = Straw, HeadTrim = Pomegranate, Cloth = Meadow,
            Trim = Coral,
        },
        Child(Almond) with
        {
            Hair = Hair.Short, Head = Head.Cap, HeadCloth = Coral, HeadTrim = Sun, Cloth = Coral, Pattern = Pattern.Rainbow,
            Wear = Wear.Tunic, Legs = Chestnut,
        },
        Child(Peach) with { Hair = Hair.Bob, Lashes = true, Head = Head.Hood, HeadCloth = Sky, Cloth = Sky, Trim = Milk, Boots = Milk },
        Child(Honey) with { Hair = Hair.Bob, Lashes = true, Head = Head.Wreath, HeadCloth = Rose, Cloth = Lilac, Trim = Plum },
    ];
}
