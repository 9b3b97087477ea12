/*
 * Describes the people of the parables as figures that are made once and then only read. Where
 * someone appears in several states, such as the hurt man or the younger son, one state is the
 * base and the others are copies with a few traits changed, so that he stays recognisable from
 * scene to scene. The rest start from recipes such as Man, Worker, Old or Crowned, and those who
 * work on the land go through Farmhand, which adds a hat and beard to Worker. The four friends at
 * the end are built straight from Worker and depend on no other figure.
 */
namespace Art;

// The people in the stories that Jesus told.
public static partial class Cast
{
    /// <summary>
    /// A copy must stand below its source: HurtMan before HurtManWithoutBandage and Traveller,
    /// Robber before SecondRobber, YoungerSon before YoungerSonPoor. C# sets no order between parts
    /// of a partial class in different files, so do not copy from a figure declared in another one.
    /// Copies keep whatever they do not name: Traveller gets back a plain Pattern and a standing
    /// pose, but his Trim stays null as in HurtMan. Pose.Hold with { Right = ... } makes a new pose
    /// and leaves the shared Pose.Hold alone; y is negative upwards, so BusyMerchant's hand at -96
    /// is 8 higher than BusyFarmer's at -88.
    /// </summary>
    public static readonly Figure
        HurtMan = Man(Sand) with
        {
            Head = Head.Band,
            HeadCloth = Milk,
            Hair = Hair.Short,
            Mood = Mood.Sad,
            Pattern = Pattern.Patches,
            Trim = null,
            Stance = Pose.Sit,
        },
        HurtManWithoutBandage = HurtMan with { Head = Head.None },     // until the Samaritan comes
        Traveller = HurtMan with { Head = Head.None, Mood = Mood.Happy, Pattern = Pattern.None, Stance = Pose.Stand },   // before the robbers came
        Samaritan = Man(Cypress) with
        {
            Skin = Walnut,
            Head = Head.Turban,
            HeadCloth = Apricot,
            HeadTrim = Milk,
            Trim = Apricot,
            Belt = Apricot,
            InRight = Held.Jug,
            Stance = Pose.Hold,
        },
        Levite = Man(Linen) with
        {
            Head = Head.Cap,
            HeadCloth = Lake,
            HeadTrim = Milk,
            Trim = Lake,
            Belt = Lake,
            Beard = Beard.Full,
            InRight = Held.Harp,
            Stance = Pose.Hip,
        },
        Robber = Man(Heather) with
        {
            Wear = Wear.Tunic,
            Mask = Night,
            Head = Head.Band,
            HeadCloth = Night,
            Mood = Mood.Sly,
            Legs = Night,
            InRight = Held.Purse,
            Stance = Pose.Hold,
        },
        SecondRobber = Robber with
        {
            Skin = Honey,
            HairColour = Clay,
            Hair = Hair.Curly,
            Beard = Beard.None,
            Wide = 1.15f,
            Cloth = Brick,
            HeadCloth = Brick,
            Mask = Brick,
            Mood = Mood.Sad,
            InRight = null,
            Stance = Pose.Stand,
        },

        /// <summary>A green silk cap and a golden chain.</summary>
        RichYoungMan = Man(Lilac) with
        {
            Skin = Honey,
            Hair = Hair.Bob,
            Beard = Beard.None,
            Head = Head.Cap,
            HeadCloth = Cypress,
            HeadTrim = Sun,
            Trim = Sun,
            Belt = Sun,
            Collar = Sun,
            Cloak = Cypress,
        },
        PoorWoman = Woman(Almond, Clay, Sand) with
        {
            HairColour = Silver,
            Old = true,
            Pattern = Pattern.Patches,
            Trim = null,
            InRight = Held.Bowl,
            Stance = Pose.Hold,
        },

        Sower = Farmhand(Lake) with { InRight = Held.StrawBag, Stance = Pose.Hip },
        Farmer = Farmhand(Olive) with { InRight = Held.WateringCan, Stance = Pose.Hold },
        Vinedresser = Farmhand(Plum) with { InRight = Held.Knife, Stance = Pose.Hold },
        Reaper = Worker(Coral) with { Head = Head.Band, HeadCloth = Linen, InRight = Held.Sickle },
        RakingWorker = Worker(Denim) with
        {
            Skin = Walnut,
            Beard = Beard.Moustache,
            InRight = Held.Rake,
            HeldBehind = true,
            Stance = Pose.Hold,
        },

        /// <summary>He runs to meet his son, with open arms.</summary>
        Father = Old(Plum) with { Trim = Sun, Belt = Sun, Cloak = Lilac, Stance = Pose.Welcome },
        YoungerSon = Worker(Apricot) with { Size = 0.94f, Skin = Honey, Hair = Hair.Curly, InRight = Held.Bundle },
        YoungerSonPoor = YoungerSon with
        {
            Cloth = Mix(Mushroom, Linen, 0.6f),
            Pattern = Pattern.Patches,
            Trim = null,
            Mood = Mood.Sad,
            InRight = null,
            Stance = Pose.Droop,
        },
        OlderBrother = Worker(Cypress) with
        {
            Beard = Beard.Full,
            HairColour = Cocoa,
            Mood = Mood.Angry,
            InRight = Held.Hoe,
            HeldBehind = true,
        },

        Master = Old(Sand) with
        {
            Beard = Beard.Full,
            Head = Head.Turban,
            HeadCloth = Plum,
            HeadTrim = Sun,
            Trim = Plum,
            Belt = Plum,
            Cloak = Plum,
            InRight = Held.StrawBag,
            Stance = Pose.Hip,
        },
        FirstServant = Worker(Lake) with { Skin = Walnut, HairColour = Cocoa, Apron = Linen, InRight = Held.Coins },
        SecondServant = Worker(Coral) with { Skin = Honey, Hair = Hair.Curly, Apron = Linen, InRight = Held.Purse },
        ThirdServant = Worker(Heather) with { HairColour = Cocoa, Mood = Mood.Sad, InRight = Held.Spade, HeldBehind = true },

        TreasureFinder = Farmhand(Brick) with
        {
            Mood = Mood.Laugh,
            InRight = Held.Spade,
            HeldBehind = true,
            Stance = Pose.Hold with { Right = new(60, -88) },
        },
        PearlMerchant = Man(Lilac) with
        {
            Skin = Walnut,
            HairColour = Cocoa,
            Head = Head.Turban,
            HeadCloth = Sky,
            HeadTrim = Silver,
            Beard = Beard.Full,
            Cloak = Denim,
            InRight = Held.Pearl,
            Stance = Pose.Hold,
        },
        /// <summary>His nose is in the air.</summary>
        ProudKing = Crowned(Pomegranate, Sun) with
        {
            Wide = 1.15f,
            Mood = Mood.Asleep,
            HairColour = Cocoa,
            Stance = Pose.Hold with { Tilt = -12 },
        },
        FriendWithFlute = Man(Sky) with
        {
            Skin = Honey,
            Hair = Hair.Short,
            Beard = Beard.None,
            Mood = Mood.Laugh,
            InRight = Held.Flute,
            Stance = Pose.Hold,
        },
        FriendWithDrum = Woman(Walnut, Meadow, Coral) with { Mood = Mood.Laugh, InRight = Held.Drum, Stance = Pose.Hip },
        HiredMan = Worker(Sky) with { Mood = Mood.Surprised, Boots = Coral, InRight = Held.Purse },
        Gatekeeper = Old(Brick) with
        {
            Beard = Beard.Full,
            Head = Head.Cap,
            HeadCloth = Sand,
            HeadTrim = Brick,
            InRight = Held.Lantern,
            Stance = Pose.Hold,
        },

        VineyardOwner = Man(Linen) with
        {
            Head = Head.Turban,
            HeadCloth = Cypress,
            HeadTrim = Sun,
            Beard = Beard.Full,
            Trim = Cypress,
            Belt = Cypress,
            InRight = Held.Purse,
            Stance = Pose.Hold,
        },
        EarlyWorker = Worker(Brick) with { Mood = Mood.Sad, Beard = Beard.Full, InRight = Held.BasketOfGrapes, Stance = Pose.Carry },
        NoonWorker = Farmhand(Sky) with { Skin = Walnut, InRight = Held.BasketOfGrapes, Stance = Pose.Hip },
        LateWorker = Worker(Meadow) with { Skin = Honey, Hair = Hair.Curly, Apron = Milk, Mood = Mood.Laugh, Stance = Pose.Stand },
        Steward = Man(Denim) with
        {
            Hair = Hair.Fringe,
            Beard = Beard.Moustache,
            Trim = Sun,
            Belt = Sun,
            InRight = Held.Coins,
            Stance = Pose.Hold,
        },

        InvitingServant = Worker(Coral) with { Head = Head.Cap, HeadCloth = Sun, HeadTrim = Coral, InRight = Held.Scroll },
        BusyFarmer = Farmhand(Clay) with
        {
            Mood = Mood.Calm,
            InRight = Held.Hoe,
            HeldBehind = true,
            Stance = Pose.Hold with { Right = new(60, -88) },
        },
        BusyMerchant = Man(Plum) with
        {
            Wide = 1.15f,
            Head = Head.Turban,
            HeadCloth = Rose,
            Beard = Beard.Moustache,
            Mood = Mood.Calm,
            InRight = Held.Scales,
            Stance = Pose.Hold with { Right = new(60, -96) },
        },
        GuestInWorkClothes = Worker(Mushroom) with { Apron = Heather, Mood = Mood.Surprised, Stance = Pose.Stand },
        DebtorServant = Man(Olive) with
        {
            Skin = Honey,
            Mood = Mood.Surprised,
            Hair = Hair.Curly,
            Beard = Beard.Moustache,
            InRight = Held.Scroll,
            Stance = Pose.Hold,
        },
        FellowServant = Worker(Sand) with { Skin = Honey, HairColour = Clay, InRight = Held.Purse },

        WiseBuilder = Worker(Denim) with
        {
            Beard = Beard.Full,
            Head = Head.Band,
            HeadCloth = Linen,
            Apron = Chestnut,
            InRight = Held.Hammer,
        },
        FoolishBuilder = Worker(Coral) with
        {
            Hair = Hair.Wild,
            HairColour = Straw,
            Skin = Honey,
            Pattern = Pattern.Flowers,
            Legs = Sky,
            Mood = Mood.Laugh,
            Stance = Pose.Stand,
        };

    /// <summary>They carry their friend to Jesus; each has another headband and another tool.</summary>
    public static readonly IReadOnlyList<Figure> FourFriends =
    [
        Worker(Sand) with { Head = Head.Band, HeadCloth = Pomegranate, Trim = Pomegranate, InRight = Held.Rope },
        Worker(Lake) with
        {
            Skin = Walnut, HairColour = Cocoa, Beard = Beard.Full, Head = Head.Band, HeadCloth = Sun, Trim = Sun,
            InRight = Held.Ladder, HeldBehind = true, Stance = Pose.Hold with { Right = new(62, -88) },
        },
        Worker(Linen) with
        {
            Skin = Honey, Hair = Hair.Curly, Head = Head.Band, HeadCloth = Cypress, Trim = Cypress, InRight = Held.Spade,
            HeldBehind = true,
        },
        Worker(Apricot) with
        {
            Beard = Beard.Moustache, Head = Head.Band, HeadCloth = Denim, Trim = Denim, InRight = Held.Basket, Stance = Pose.Hip,
        },
    ];

    /// <summary>
    /// Builds in layers, and the last one wins: Worker makes the figure from the tunic colour, this
    /// method replaces headgear and beard, and the caller's own with expression comes on top. For
    /// NoonWorker, Worker(Sky) gets the straw hat and short beard here, then Walnut skin, the
    /// grapes and Pose.Hip in the field. InRight and Stance are not set here, so a caller that
    /// leaves them out gets what Worker gives. The method reads no figure field, so the
    /// initialisers above can call it although it is written below them. A change here reaches the
    /// sower, the farmer and the other farmhands together.
    /// </summary>
    static Figure Farmhand(SKColor tunic) => Worker(tunic) with
    {
        Head = Head.StrawHat,
        HeadCloth = Straw,
        HeadTrim = Brick,
        Beard = Beard.Short,
    };
}
