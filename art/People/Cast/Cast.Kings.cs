/*
 * Keeps ready-made figures of kings, prophets and the people around them as plain data, to be
 * drawn later through Figure.Draw. Most start from a shared recipe such as Crowned, Armed, Man or
 * Woman, or from a figure further up, and a with expression changes what differs; the others are
 * built with new() and list their own traits. All are made once, when Cast is initialised, from
 * top to bottom. The lists at the end are filled in the same pass: Job's friends come from one
 * recipe run over Plum, Cypress and Sun, each colour serving for turban, trim and belt.
 */
namespace Art;

// Kings and prophets.
public static partial class Cast
{
    /// <summary>
    /// Order matters: a static field read before its initialiser has run still holds its default,
    /// so DavidTheShepherd must stay below David, ElishaWithCloak below Elisha and NaamanHealed
    /// below Naaman. A with expression copies the source and replaces only the members it names:
    /// NaamanHealed loses the spots and laughs but keeps armour and Denim cloak, so a change to
    /// Naaman reaches him too. InRight = null empties the hand whatever the recipe put there;
    /// leaving it out keeps the recipe's choice. The lambda in ElishaWithCloak runs when it is
    /// given a pen, not here, and draws the cloak at 0.62 scale.
    /// </summary>
    public static readonly Figure
        King = Crowned(Plum, Pomegranate),
        /// <summary>The boy with the sheep and the sling.</summary>
        David = Child(Honey) with
        {
            Hair = Hair.Curly,
            HairColour = Brick,
            Wear = Wear.Tunic,
            ShortSleeves = true,
            Cloth = Apricot,
            Trim = Brick,
            Belt = Chestnut,
            InRight = Held.Sling,
            Stance = Pose.Hold,
        },
        DavidTheShepherd = David with { InRight = Held.Crook, HeldBehind = true },
        KingDavid = Crowned(Apricot, Brick) with
        {
            Hair = Hair.Curly,
            HairColour = Brick,
            Beard = Beard.Short,
            InRight = Held.Harp,
            Stance = Pose.Hip,
        },
        Goliath = new()
        {
            Size = 1.16f, Wide = 1.3f, HeadSize = 0.92f, Skin = Honey, HairColour = Cocoa, Beard = Beard.Full, Mood = Mood.Angry,
            Head = Head.Helmet, HeadTrim = Pomegranate, Wear = Wear.Armour, Cloth = Lake, Trim = Brick,
            InRight = Held.Spear, HeldBehind = true, Stance = Pose.Hold,
        },
        Saul = Crowned(Heather, Night) with { HairColour = Cocoa, Mood = Mood.Sad, InRight = null, Stance = Pose.Droop },
        Eliab = Armed(Pomegranate) with
        {
            HairColour = Brick,
            Beard = Beard.Short,
            Trim = Denim,
            HeadTrim = Denim,
            Cloak = null,
            InRight = Held.BlueShield,
        },
        /// <summary>His helmet is too big for him.</summary>
        FrightenedSoldier = Armed(Pomegranate) with
        {
            Size = 0.92f,
            HeadSize = 1.18f,
            Wide = 0.94f,
            Mood = Mood.Surprised,
            Cloak = null,
            InRight = null,
            Stance = Pose.Hug,
        },
        Jesse = Old(Brick),
        Ruth = Woman(Almond, Meadow, Sand) with { InRight = Held.Hay, Stance = Pose.Hip },
        Naomi = Woman(Honey, Plum, Sand) with { HairColour = Silver, Old = true, InRight = Held.WalkingStick, Stance = Pose.Hip },
        Boaz = Man(Denim) with { Head = Head.Turban, HeadCloth = Linen, Beard = Beard.Full, Wide = 1.08f },
        Hannah = Woman(Almond, Meadow, Lake) with { Stance = Pose.Pray },
        Samuel = Child(Honey) with
        {
            Hair = Hair.Short,
            HairColour = Chestnut,
            Cloth = Milk,
            Trim = Lake,
            Belt = Lake,
            InRight = Held.OilLamp,
            Stance = Pose.Hold,
        },

        Solomon = Crowned(Lake, Sun) with
        {
            Skin = Almond,
            Hair = Hair.Curly,
            HairColour = Cocoa,
            Beard = Beard.Short,
            InRight = Held.Scroll,
        },
        RealMother = Woman(Honey, Denim, Sand) with { Mood = Mood.Sad, InRight = Cradle(Baby(Sun)), Stance = Pose.Cradle },
        OtherWoman = Woman(Honey, Pomegranate, Straw) with { Mood = Mood.Sly },

        Elijah = new()
        {
            Skin = Almond, Hair = Hair.Wild, HairColour = Mushroom, Beard = Beard.Long, Old = true,
            Cloth = Clay, Pattern = Pattern.Fur, Under = null, Belt = Chestnut, Cloak = Chestnut, InRight = Held.Staff, HeldBehind = true, Stance = Pose.Hold,
        },
        Elisha = new()
        {
            Skin = Honey, Hair = Hair.Fringe, HairColour = Chestnut, Beard = Beard.Short, Cloth = Lake, Trim = Linen, Belt = Chestnut, Scarf = Sun,
        },
        /// <summary>With the cloak that Elijah left for him.</summary>
        ElishaWithCloak = Elisha with { InRight = pen => pen.At(-33, 52, 0.62f, () => Things.Cloak(pen, Chestnut)), Stance = Pose.Carry },
        YoungProphet = Man(Sand) with
        {
            Beard = Beard.None,
            Hair = Hair.Short,
            Head = Head.Band,
            HeadCloth = Brick,
            InRight = Held.Scroll,
            Stance = Pose.Hold,
        },
        Naaman = Armed(Pomegranate) with
        {
            Skin = Honey,
            Head = Head.Plumed,
            HeadTrim = Pomegranate,
            Beard = Beard.Short,
            HairColour = Cocoa,
            Trim = Denim,
            Cloak = Denim,
            Spots = true,
            InRight = null,
            Stance = Pose.Stand,
        },
        NaamanHealed = Naaman with { Spots = false, Mood = Mood.Laugh },
        NaamansWife = Woman(Honey, Cypress, Lilac) with { Collar = Sun },
        ServantGirl = Child(Almond) with
        {
            Hair = Hair.Bun,
            Lashes = true,
            Cloth = Sand,
            Trim = Coral,
            Apron = Milk,
            InRight = Held.Jug,
            Stance = Pose.Hold,
        },
        Servant = Man(Mint) with { Beard = Beard.None, Hair = Hair.Short, Belt = Olive, InRight = Held.Towel, Stance = Pose.Hold },
        Messenger = Man(Straw) with
        {
            Beard = Beard.None,
            Hair = Hair.Short,
            Wear = Wear.Tunic,
            Head = Head.Band,
            HeadCloth = Lake,
            InRight = Held.Scroll,
            Stance = Pose.Hold,
        },

        Job = new()
        {
            Skin = Honey, Hair = Hair.Fringe, HairColour = Mushroom, Beard = Beard.Long, Old = true,
            Cloth = Mix(Heather, Linen, 0.4f), Pattern = Pattern.Patches, Under = null, Belt = Chestnut,
        },
        JobsWife = Woman(Honey, Night, Heather) with { Mood = Mood.Sad },
        Daniel = new()
        {
            Skin = Honey, Hair = Hair.Curly, HairColour = Cocoa, Head = Head.Band, HeadCloth = Sun, HeadTrim = Straw, Beard = Beard.Short,
            Cloth = Meadow, Under = Milk, Trim = Sun, Wrap = Plum, Stance = Pose.Pray,
        },
        Darius = Crowned(Cypress, Apricot) with
        {
            Skin = Almond,
            HairColour = Cocoa,
            Beard = Beard.Long,
            Mood = Mood.Sad,
            InRight = null,
            Stance = Pose.Hug,
        },
        JealousMan = Man(Heather) with
        {
            Pattern = Pattern.Stripes,
            Head = Head.Cap,
            HeadCloth = Plum,
            HeadTrim = Straw,
            Beard = Beard.Moustache,
            Mood = Mood.Sly,
        },
        Esther = new()
        {
            Size = 0.96f, Skin = Honey, Hair = Hair.Long, HairColour = Cocoa, Lashes = true,
            Head = Head.Crown, Cloth = Coral, Trim = Sun, Belt = Sun, Cloak = Plum,
        },

        Jonah = new()
        {
            Skin = Honey, Hair = Hair.Curly, HairColour = Chestnut, Beard = Beard.Full, Cloth = Olive, Under = Linen, Trim = Linen, Belt = Clay,
            InRight = Held.StrawBag, Stance = Pose.Hip,
        },
        Captain = new()
        {
            Wide = 1.1f, Skin = Honey, HairColour = Brick, Beard = Beard.Full, Head = Head.Cap, HeadCloth = Denim, HeadTrim = Milk,
            Wear = Wear.Tunic, Cloth = Milk, Pattern = Pattern.Bands, Legs = Denim, Boots = Chestnut, InRight = Held.Rope, Stance = Pose.Hold,
        },
        Sailor = new()
        {
            Skin = Walnut, Hair = Hair.Short, Head = Head.Band, HeadCloth = Coral, Wear = Wear.Tunic, ShortSleeves = true,
            Cloth = Sky, Trim = Denim, Legs = Linen, InRight = Held.Bucket, Stance = Pose.Hip,
        },
        KingOfNineveh = Crowned(Mushroom, Mushroom) with
        {
            Skin = Walnut,
            HairColour = Cocoa,
            Beard = Beard.Short,
            Pattern = Pattern.Patches,
            Under = null,
            Trim = null,
            Belt = Chestnut,
            Cloak = null,
            InRight = null,
            Stance = Pose.Pray,
        };

    /// <summary>
    /// Reads both fields while Cast is being initialised, so it must stay below the declaration
    /// that makes them; above it, the list would hold unset entries. Elijah is at index 0 and
    /// Elisha at 1, which counts for code that goes by position: as the Who of a Crowd with First =
    /// 0, (First + i) % Who.Count gives Elijah, Elisha, Elijah, Elisha for people 0 to 3. This is
    /// Elisha with his scarf and without the carried cloak; ElishaWithCloak is a separate copy, so
    /// changes made only there do not show up here.
    /// </summary>
    public static readonly IReadOnlyList<Figure> ElijahAndElisha = [Elijah, Elisha];

    /// <summary>Job's friends, each with another turban.</summary>
    public static readonly IReadOnlyList<Figure> JobsFriends =
    [
        .. new[] { Plum, Cypress, Sun }.Select(colour => Man(Linen) with
        {
            Head = Head.Turban, HeadCloth = colour, HeadTrim = Milk, Trim = colour, Belt = colour, Beard = Beard.Full,
        }),
    ];
}
