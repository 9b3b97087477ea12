/*
 * Prepares a group of figures as shared, read-only fields, some written out in full and some as
 * copies of a base or of an earlier figure with a few changes. They are filled once, in the order
 * in which they stand. Earrings is the one painter among them: it goes into a figure as a value
 * and runs only when that figure is drawn. Code that needs a variant makes its own copy by with
 * and leaves the shared figure untouched.
 */
namespace Art;

// Out of Egypt and into the land.
public static partial class Cast
{
    /// <summary>
    /// MosesWithStaff, PriestWithHorn and SamsonShorn are copies, so they have to stay below their
    /// models and follow each change to them. BabyMoses and the baby in the arms of MosesMother are
    /// made by two separate calls with the same colour; whoever changes one has to change the
    /// other, or the child looks different in her arms. Staff, rod and crook come with HeldBehind =
    /// true. A copy keeps that flag, so one that holds something else has to set it back. Where no
    /// ready stance fits, the hands are placed by hand: StoneCarrier has his right at (60, -112),
    /// and Samson's are mirrored at 48 to each side.
    /// </summary>
    public static readonly Figure
        BabyMoses = Baby(Apricot),
        MosesMother = Woman(Almond, Cypress, Sand) with { InRight = Cradle(Baby(Apricot)), Stance = Pose.Cradle },
        Miriam = Child(Almond) with { Hair = Hair.Braids, Lashes = true, Cloth = Lake, Trim = Sun },
        PharaohsDaughter = new()
        {
            Size = 0.95f, Skin = Walnut, Hair = Hair.Bob, Lashes = true, Head = Head.Band, HeadCloth = Lake,
            Cloth = Milk, Trim = Lake, Belt = Lake, Collar = Sun, InRight = Held.Lotus, Stance = Pose.Hold,
        },
        Maid = new()
        {
            Size = 0.9f, Skin = Honey, Hair = Hair.Bun, Lashes = true, Cloth = Mint, Trim = Lake, Belt = Lake, InRight = Held.Fan, Stance = Pose.Hold,
        },
        MotherAtTheTents = Woman(Honey, Straw, Brick) with { InRight = Held.CookingPot, Stance = Pose.Hip },
        Moses = new()
        {
            Skin = Almond, HairColour = Silver, Beard = Beard.Long, Old = true, Head = Head.Cloth, HeadCloth = Apricot, HeadTrim = Linen,
            Cloth = Brick, Under = Linen, Trim = Linen, Belt = Linen, Wrap = Sand, InRight = Held.Tablets, Stance = Pose.Hip,
        },
        /// <summary>Before the mountain: with his staff.</summary>
        MosesWithStaff = Moses with { InRight = Held.Staff, HeldBehind = true, Stance = Pose.Hold },
        Aaron = new()
        {
            Skin = Almond, HairColour = Silver, Beard = Beard.Full, Old = true, Head = Head.Cloth, HeadCloth = Milk, HeadTrim = Denim,
            Cloth = Denim, Under = Milk, Trim = Sun, Belt = Sun, InRight = Held.BlossomingRod, HeldBehind = true, Stance = Pose.Hold,
        },
        Joshua = new()
        {
            Skin = Almond, Hair = Hair.Short, HairColour = Chestnut, Beard = Beard.Short, Head = Head.Band, HeadCloth = Denim,
            Wear = Wear.Tunic, ShortSleeves = true, Cloth = Straw, Trim = Denim, Belt = Chestnut, Cloak = Denim, InRight = Held.Horn, Stance = Pose.Hold,
        },
        Priest = new()
        {
            Skin = Almond, HairColour = Chestnut, Beard = Beard.Full, Head = Head.Mitre, HeadCloth = Milk, HeadTrim = Denim,
            Cloth = Milk, Trim = Denim, Belt = Denim, Collar = Straw, Mood = Mood.Calm,
        },
        PriestWithHorn = Priest with { InRight = Held.Horn, Stance = Pose.Hold },
        Rahab = Woman(Honey, Pomegranate, Sand) with { Hair = Hair.Long, InRight = Held.RedCord, Stance = Pose.Hold },
        /// <summary>Carries a stone out of the Jordan.</summary>
        StoneCarrier = Man(Olive) with { InRight = Held.Stone, Stance = Pose.Stand with { Right = new(60, -112) } },
        Grandmother = Woman(Almond, Heather, Rose) with
        {
            HairColour = Silver,
            Old = true,
            Size = 0.9f,
            InRight = Held.Basket,
            Stance = Pose.Hip,
        },

        /// <summary>Seven long braids.</summary>
        Samson = new()
        {
            Size = 1.08f, Wide = 1.2f, Skin = Almond, Hair = Hair.Locks, HairColour = Chestnut, HeadTrim = Sun, Beard = Beard.Short,
            Wear = Wear.Tunic, ShortSleeves = true, Cloth = Apricot, Trim = Brick, Belt = Chestnut, Stance = Pose.Stand with
            {
                Left = new(-48, -70),
                Right = new(48, -70),
            },
        },
        SamsonShorn = Samson with { Hair = Hair.Short, Mood = Mood.Sad },
        Delilah = new()
        {
            Size = 0.96f, Skin = Honey, Hair = Hair.Long, HairColour = Cocoa, Lashes = true, Mood = Mood.Sly, OnHead = Earrings,
            Cloth = Plum, Trim = Sun, Belt = Sun, Collar = Sun, InRight = Held.Comb, Stance = Pose.Hold,
        },
        Manoah = Old(Olive) with { InRight = Held.Crook, HeldBehind = true, Stance = Pose.Hold },
        ManoahsWife = Woman(Almond, Linen, Clay) with { Apron = Denim },
        Philistine = new()
        {
            Skin = Honey, Beard = Beard.Short, Head = Head.Plumed, HeadTrim = Milk, Mood = Mood.Sly,
            Wear = Wear.Armour, Cloth = Lake, Trim = Pomegranate, Cloak = Heather,
        };

    /// <summary>
    /// Given to Delilah as OnHead. The places count from the zero point of the pen that the figure
    /// passes in, so they fit only a head of that size.
    /// </summary>
    static void Earrings(Pen pen)
    {
        // The factor -1 or 1 mirrors one ring to both sides, at x = -38 and x = 38 and the same
        // height of 22, so the pair can't drift apart when it is changed.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Oval(side * 38, 22, 7, 7), 4.5f), Sun, 1);
    }
}
