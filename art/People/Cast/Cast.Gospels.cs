/*
 * Holds the figures of the Gospel stories as shared fields, filled once from top to bottom when
 * the class is first used. Many come in several states, such as before and after a healing, and
 * each later state is a copy of the earlier one with only the differences named. Disciples gathers
 * twelve of the fields into a list, so it has to stand below them: a field that isn't filled yet
 * would go in with its default value. For the same reason the copies of Jesus come after him.
 */
namespace Art;

// Around Jesus.
public static partial class Cast
{
    /// <summary>
    /// The model for JesusShining and JesusWithCrook further down. Face, hair and the linen under
    /// layer are set only here, and a change to them shows in all three. The red wrap stays with
    /// the crook, but JesusShining takes it off, so a new colour for it reaches only two of them.
    /// </summary>
    public static readonly Figure Jesus = new()
    {
        Skin = Almond, Hair = Hair.Long, HairColour = Chestnut, Beard = Beard.Short,
        Cloth = Milk, Under = Linen, Trim = Straw, Wrap = Pomegranate, Stance = Pose.Welcome,
    };

    /// <summary>
    /// MaryWithBaby holds the result of Cradle in her right hand and needs the Cradle stance with
    /// it; her baby is made by the same call as BabyJesus but apart from it, so both have to change
    /// together. LittleJames pairs a Size of 0.76 with a HeadSize of 1.1, which keeps his head
    /// large for so small a body. James and his oar, like the men with a staff, set HeldBehind. The
    /// disciples among these fields are read by the list below when it is built, so renaming one or
    /// moving it under the list affects that list too.
    /// </summary>
    public static readonly Figure
        Mary = Woman(Honey, Denim, Sky) with { Under = Milk },
        MaryWithBaby = Mary with { InRight = Cradle(Baby(Milk)), Stance = Pose.Cradle },
        JosephOfNazareth = Man(Clay) with
        {
            Head = Head.Cloth,
            HeadCloth = Sand,
            HeadTrim = Olive,
            Beard = Beard.Full,
            Apron = Chestnut,
            InRight = Held.Hammer,
            Stance = Pose.Hold,
        },
        BabyJesus = Baby(Milk),
        WiseMan = new()
        {
            Skin = Almond, HairColour = Silver, Beard = Beard.Long, Old = true, Head = Head.Turban, HeadCloth = Milk,
            Cloth = Night, Trim = Sun, Belt = Sun, InRight = Held.Gift, Stance = Pose.Hold,
        },
        SecondWiseMan = Man(Plum) with
        {
            Skin = Walnut,
            HairColour = Cocoa,
            Head = Head.Turban,
            HeadCloth = Sun,
            Trim = Sun,
            Belt = Sun,
            Cloak = Apricot,
            InRight = Held.SmallJar,
            Stance = Pose.Hold,
        },
        ThirdWiseMan = Man(Cypress) with
        {
            Skin = Honey,
            Hair = Hair.Curly,
            Beard = Beard.Full,
            Head = Head.Crown,
            Trim = Sun,
            Belt = Sun,
            Cloak = Coral,
            InRight = Held.Incense,
            Stance = Pose.Hold,
        },
        Innkeeper = Man(Straw) with
        {
            Wide = 1.18f,
            Hair = Hair.Fringe,
            Beard = Beard.Moustache,
            Apron = Milk,
            InRight = Held.Keys,
            Stance = Pose.Hold,
        },
        Herod = Crowned(Brick, Night) with { Skin = Almond, HairColour = Cocoa, Beard = Beard.Short, Wide = 1.15f, Mood = Mood.Sly },
        Soldier = Armed(Pomegranate),

        JohnTheBaptist = new()
        {
            Skin = Honey, Hair = Hair.Wild, HairColour = Chestnut, Beard = Beard.Full,
            Wear = Wear.Tunic, Cloth = Sand, Pattern = Pattern.Fur, Under = null, Belt = Cocoa,
            InRight = Held.Staff, HeldBehind = true, Stance = Pose.Hold,
        },
        Zechariah = Old(Milk) with
        {
            Head = Head.Mitre,
            HeadCloth = Sand,
            HeadTrim = Lake,
            Trim = Lake,
            Belt = Lake,
            InRight = Held.Incense,
            Stance = Pose.Hold,
        },
        Elizabeth = Woman(Almond, Mushroom, Lilac) with { HairColour = Silver, Old = true },

        Bride = Woman(Honey, Milk, Milk) with
        {
            Head = Head.Wreath,
            HeadCloth = Coral,
            Hair = Hair.Long,
            Trim = Rose,
            Belt = Rose,
            InRight = Held.Flower,
            Stance = Pose.Hold,
        },
        Groom = Man(Milk) with { Head = Head.Wreath, HeadCloth = Sun, Trim = Sun, Belt = Sun, Wrap = Lake },
        ServantWithJug = Man(Mint) with { Beard = Beard.None, Belt = Olive, InRight = Held.Jug, Stance = Pose.Hold },
        MasterOfTheFeast = Man(Apricot) with
        {
            Wide = 1.2f,
            Beard = Beard.Full,
            Head = Head.Cap,
            HeadCloth = Plum,
            HeadTrim = Sun,
            Belt = Plum,
            InRight = Held.Cup,
            Stance = Pose.Hold,
        },

        Peter = new()
        {
            Wide = 1.12f, Skin = Almond, Hair = Hair.Curly, HairColour = Silver, Beard = Beard.Full, Old = true,
            Cloth = Denim, Under = Linen, Trim = Sky, Belt = Straw, InRight = Held.Fish, Stance = Pose.Hold,
        },
        Andrew = Man(Cypress) with
        {
            Hair = Hair.Bob,
            HairColour = Cocoa,
            Beard = Beard.Full,
            Belt = Straw,
            InRight = Held.Net,
            Stance = Pose.Hold,
        },
        James = Man(Brick) with
        {
            Hair = Hair.Short,
            HairColour = Cocoa,
            Skin = Honey,
            InRight = Held.Oar,
            HeldBehind = true,
            Stance = Pose.Hold,
        },
        John = Man(Meadow) with
        {
            Size = 0.92f,
            Skin = Honey,
            Hair = Hair.Short,
            HairColour = Chestnut,
            Beard = Beard.None,
            InRight = Held.Scroll,
            Stance = Pose.Hold,
        },
        Philip = Man(Straw) with
        {
            Hair = Hair.Curly,
            HairColour = Clay,
            Skin = Honey,
            Beard = Beard.Moustache,
            Belt = Brick,
            InRight = Held.Bread,
            Stance = Pose.Hip,
        },
        Bartholomew = Man(Sand) with
        {
            Head = Head.Cap,
            HeadCloth = Olive,
            HeadTrim = Sand,
            Trim = Olive,
            Belt = Olive,
            InRight = Held.FigBranch,
            Stance = Pose.Hold,
        },
        Matthew = Man(Plum) with
        {
            Head = Head.Turban,
            HeadCloth = Lilac,
            HeadTrim = Sun,
            Trim = Sun,
            Belt = Sun,
            Beard = Beard.Moustache,
            InRight = Held.CountingBoard,
            Stance = Pose.Hip,
        },
        Thomas = Man(Lake) with
        {
            Hair = Hair.Short,
            HairColour = Cocoa,
            Mood = Mood.Calm,
            Trim = Apricot,
            Belt = Apricot,
            Stance = Pose.Think,
        },
        LittleJames = Man(Coral) with
        {
            Size = 0.76f,
            HeadSize = 1.1f,
            Hair = Hair.Fringe,
            Beard = Beard.Full,
            InRight = Held.Staff,
            HeldBehind = true,
            Stance = Pose.Hold,
        },
        Thaddaeus = Man(Lilac) with
        {
            Skin = Walnut,
            Hair = Hair.Curly,
            HairColour = Cocoa,
            Belt = Plum,
            InRight = Held.OilLamp,
            Stance = Pose.Hold,
        },
        SimonTheZealot = Man(Heather) with
        {
            Hair = Hair.Wild,
            HairColour = Cocoa,
            Beard = Beard.Full,
            Head = Head.Band,
            HeadCloth = Pomegranate,
            Belt = Pomegranate,
        },
        Judas = Man(Olive) with
        {
            Hair = Hair.Bob,
            HairColour = Cocoa,
            Beard = Beard.Short,
            Mood = Mood.Calm,
            Trim = Straw,
            InRight = Held.Purse,
            Stance = Pose.Hold,
        };

    /// <summary>The twelve friends of Jesus, in the order of their names in the stories.</summary>
    public static readonly IReadOnlyList<Figure> Disciples =
        [Peter, Andrew, James, John, Philip, Bartholomew, Matthew, Thomas, LittleJames, Thaddaeus, SimonTheZealot, Judas];

    /// <summary>
    /// Bartimaeus goes through three states, each copied from the one before. The first copy drops
    /// cloak and stick but leaves him blind; the second has to change both IsBlind and Mood,
    /// because his mood was Asleep until then. Patches and curly hair stay through all three.
    /// ParalyticHealed likewise replaces the Lie stance, or he would lie there laughing with his
    /// mat. OldManWithTwoSticks also fills InLeft, so his Hip stance gets its own place for the
    /// left hand, (-50, -66). In MotherWithBaby the baby's skin is changed to Walnut before Cradle
    /// receives it, to match hers.
    /// </summary>
    public static readonly Figure
        JesusShining = Jesus with { Wrap = null, Cloth = Milk, Trim = Sun, Belt = Sun },
        JesusWithCrook = Jesus with { InRight = Held.Crook, HeldBehind = true, Stance = Pose.Hold },

        Martha = Woman(Almond, Apricot, Lake) with
        {
            Head = Head.Band,
            HeadCloth = Apricot,
            Hair = Hair.Bun,
            Apron = Milk,
            InRight = Held.Bowl,
            Stance = Pose.Hold,
        },
        MaryOfBethany = Woman(Almond, Rose, Lilac) with { Head = Head.None, Hair = Hair.Long, InRight = Held.Towel, Stance = Pose.Hold },
        Lazarus = Man(Meadow) with { Hair = Hair.Bob, Skin = Honey, Trim = Cypress, Belt = Cypress },
        LazarusInLinen = Lazarus with
        {
            Cloth = Milk,
            Pattern = Pattern.Bands,
            Trim = Sand,
            Belt = null,
            Head = Head.Band,
            HeadCloth = Milk,
            Stance = Pose.Hug,
        },
        Neighbour = Woman(Honey, Heather, Mushroom) with { Mood = Mood.Sad, InRight = Held.Towel, Stance = Pose.Hold },
        MaryMagdalene = Woman(Almond, Coral, Straw) with { Hair = Hair.Long, InRight = Held.SmallJar, Stance = Pose.Hold },
        WomanOfSamaria = Woman(Honey, Lilac, Plum) with
        {
            HairColour = Cocoa,
            HeadTrim = Sun,
            Trim = Sun,
            Belt = Sun,
            InRight = Held.Jar,
            Stance = Pose.Hip,
        },
        Zacchaeus = Man(Sun) with
        {
            Size = 0.74f,
            HeadSize = 1.15f,
            Hair = Hair.Fringe,
            Beard = Beard.Moustache,
            Head = Head.Turban,
            HeadCloth = Cypress,
            Trim = Cypress,
            Belt = Cypress,
            InRight = Held.Purse,
            Stance = Pose.Hold,
        },
        Bartimaeus = Man(Mushroom) with
        {
            Pattern = Pattern.Patches,
            Hair = Hair.Curly,
            Beard = Beard.Full,
            Mood = Mood.Asleep,
            IsBlind = true,
            Cloak = Clay,
            Trim = null,
            InRight = Held.WalkingStick,
            Stance = Pose.Hip,
        },
        /// <summary>When Jesus called him, he threw his cloak off, and his stick with it.</summary>
        BartimaeusWithoutCloak = Bartimaeus with { Cloak = null, InRight = null, Stance = Pose.Stand },
        BartimaeusSeeing = BartimaeusWithoutCloak with { IsBlind = false, Mood = Mood.Laugh, Stance = Pose.Welcome },
        /// <summary>A finger on his lips.</summary>
        HushingMan = Man(Heather) with
        {
            Head = Head.Cap,
            HeadCloth = Brick,
            HeadTrim = Sand,
            Beard = Beard.Moustache,
            Mood = Mood.Angry,
            Stance = Pose.Think with { Left = new(-42, -62), Right = new(12, -112) },
        },
        Paralytic = Man(Linen) with { Hair = Hair.Curly, HairColour = Cocoa, Pattern = Pattern.Stripes, Trim = Coral, Belt = null, Stance = Pose.Lie },
        ParalyticHealed = Paralytic with { Mood = Mood.Laugh, InRight = Held.Mat, Stance = Pose.Hold },
        Pharisee = Man(Denim) with
        {
            Head = Head.Cloth,
            HeadCloth = Milk,
            HeadTrim = Denim,
            Beard = Beard.Long,
            HairColour = Mushroom,
            Mood = Mood.Calm,
            Trim = Milk,
            Cloak = Milk,
        },
        /// <summary>He raises an eyebrow.</summary>
        Scribe = Man(Lake) with
        {
            Head = Head.Cap,
            HeadCloth = Night,
            HeadTrim = Sand,
            Beard = Beard.Full,
            HairColour = Mushroom,
            Mood = Mood.Sly,
            InRight = Held.Scroll,
            Stance = Pose.Hold,
        },

        Pilate = new()
        {
            Skin = Peach, Hair = Hair.Short, HairColour = Mushroom, Head = Head.Wreath, HeadCloth = Olive, Mood = Mood.Calm,
            Cloth = Milk, Under = Linen, Trim = Plum, Wrap = Linen, InRight = Held.BowlOfWater, Stance = Pose.Hold,
        },
        JosephOfArimathea = Old(Cypress) with
        {
            Head = Head.Turban,
            HeadCloth = Linen,
            HeadTrim = Cypress,
            InRight = Held.FoldedCloth,
            Stance = Pose.Carry,
        },
        Barabbas = Man(Brick) with
        {
            Hair = Hair.Wild,
            HairColour = Cocoa,
            Beard = Beard.Long,
            Wear = Wear.Tunic,
            Mood = Mood.Sly,
            Wide = 1.1f,
        },

        WomanWithLamp = Woman(Walnut, Straw, Plum) with { InRight = Held.OilLamp, Stance = Pose.Hold },
        OldManWithTwoSticks = Old(Sand) with
        {
            InRight = Held.WalkingStick,
            InLeft = Held.WalkingStick,
            Stance = Pose.Hip with { Left = new(-50, -66) },
        },
        WomanOnHerWayToPray = Woman(Honey, Lilac, Rose) with { Stance = Pose.Pray },
        /// <summary>He prays loudly in the street, his nose in the air.</summary>
        ProudMan = Man(Night) with
        {
            Head = Head.Cap,
            HeadCloth = Milk,
            HeadTrim = Sun,
            Beard = Beard.Long,
            Mood = Mood.Asleep,
            Trim = Sun,
            Belt = Sun,
            Cloak = Milk,
            Stance = Pose.Welcome with { Tilt = -12 },
        },
        MotherWithBaby = Woman(Walnut, Coral, Lake) with
        {
            Head = Head.StrawHat,
            HeadCloth = Straw,
            HeadTrim = Coral,
            Hair = Hair.Long,
            InRight = Cradle(Baby(Mint) with { Skin = Walnut }),
            Stance = Pose.Cradle,
        },

        PrayingChild = Child(Honey) with
        {
            Hair = Hair.Bob,
            HairColour = Chestnut,
            Lashes = true,
            Mood = Mood.Asleep,
            Cloth = Sky,
            Trim = Milk,
            Stance = Pose.Pray,
        },
        SadGirl = Child(Honey) with
        {
            Hair = Hair.Braids,
            Lashes = true,
            Mood = Mood.Sad,
            Cloth = Lilac,
            Trim = Plum,
            InRight = Held.DroopingFlower,
            Stance = Pose.Hold,
        },
        BoyWithBoat = Child(Walnut) with
        {
            Hair = Hair.Curly,
            Wear = Wear.Tunic,
            ShortSleeves = true,
            Cloth = Coral,
            Trim = Sun,
            InRight = Held.ToyBoat,
            Stance = Pose.Hip,
        },
        BeachGirl = Child(Peach) with
        {
            Hair = Hair.Bob,
            HairColour = Clay,
            Lashes = true,
            Head = Head.StrawHat,
            HeadCloth = Sun,
            HeadTrim = Lake,
            Cloth = Lake,
            Trim = Sun,
            InRight = Held.Bucket,
            Stance = Pose.Hip,
        },
        BoyWithLunch = Child(Honey) with
        {
            Hair = Hair.Short,
            HairColour = Chestnut,
            Wear = Wear.Tunic,
            ShortSleeves = true,
            Cloth = Meadow,
            Trim = Cypress,
            InRight = Held.BasketOfBread,
            Stance = Pose.Hip,
        },
        ChildWithLamb = Child(Almond) with
        {
            Hair = Hair.Curly,
            HairColour = Cocoa,
            Cloth = Sky,
            Trim = Denim,
            InRight = Held.ToyLamb,
            Stance = Pose.Hip,
        },
        GirlWithFlower = Child(Walnut) with
        {
            Hair = Hair.Bun,
            Lashes = true,
            Cloth = Coral,
            Trim = Sun,
            InRight = Held.Flower,
            Stance = Pose.Hold,
        },
        GirlWithJar = Child(Honey) with
        {
            Hair = Hair.Braids,
            HairColour = Chestnut,
            Lashes = true,
            Cloth = Lilac,
            Trim = Plum,
            InRight = Held.Jug,
            Stance = Pose.Hold,
        },
        BoyWithBowl = Child(Almond) with
        {
            Hair = Hair.Short,
            Cloth = Sand,
            Pattern = Pattern.Patches,
            Wear = Wear.Tunic,
            ShortSleeves = true,
            InRight = Held.Bowl,
            Stance = Pose.Hold,
        };
}
