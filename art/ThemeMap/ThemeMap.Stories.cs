/*
 * Holds the table that gives each theme its story: a Place that paints the land and a Draw that
 * paints the people, animals and things on it. The two halves go separate ways. DrawRow calls
 * Place while it paints a row of the map, whereas Draw is used once for each theme, when the
 * landmarks are made, and Landmark then hands out the finished picture. The position in the table
 * is the theme's number less one, so the storm, theme 14, is entry 13. The table must hold an
 * entry for each of the 52 themes, in their order, or stories stand at the wrong theme or an index
 * fails.
 */
namespace Art;

public static partial class ThemeMap
{
    /// <summary>What is seen of a story on the map, and where it stands.</summary>
    sealed record Story(Place Place, Action<StoryGroup> Draw);

    /// <summary>What a child who can't read knows a theme by, in the order of the themes. Neighbours must not look alike.</summary>
    static readonly Story[] stories =
    [
        // The creation, in the garden, Jesus is born, is baptized
        new(InGarden, g => g.It(Things.SunWithRays, 0, 142, 96).It(Animals.Elephant, -84, 104).It(Animals.Giraffe, 104, 176, left: true).It(Animals.Rabbit, 12, 84)),
        new(InGarden, g => g.It(pen => Things.FruitTree(pen, Coral), 0, 236).It(Animals.Snake, 4, 46, 84).Who(Cast.Adam, -92, 0.84f).Who(Cast.Eve, 92, 0.84f, left: true, pose: Pose.Wave)),
        new(AtNight, g => g.Light(0, 96, 150).It(Things.Stable, 0, 204).It(Things.GuidingStar, 92, 64, 176)
            .Who(Cast.Mary, -66, 0.7f, 6).Who(Cast.JosephOfNazareth, 68, 0.7f, 6, left: true).It(Things.ChildInManger, 0, 76, -8)),
        new(AtRiver, g => g.Light(0, 196, 70, Milk).It(Animals.Dove, 0, 52, 186)
            .Who(Cast.JohnTheBaptist, -56, 0.9f, pose: Pose.Point).Who(Cast.Jesus, 56, 0.9f, left: true, pose: Pose.Pray).Water(0, 300, 46)),

        // Water into wine, the friends of Jesus, the good Samaritan, the rich young man
        new(InTown, g => g.Who(Cast.Bride, -86, 0.92f).Who(Cast.Groom, 86, 0.92f, left: true, pose: Pose.Wave).It(Things.StoneJar, 0, 118, -6)),
        new(OnLake, g => g.It(pen => Things.Boat(pen, () => { Crew(pen, Cast.Peter, -58, Pose.Wave); Crew(pen, Cast.Andrew, 62, Pose.Stand); }, sail: false), 0, 206, -4).Water(0, 310, 22)),
        new(OnRoad, g => g.Who(new Rider(Animals.Donkey, Cast.HurtMan), 56, 0.96f).Who(Cast.Samaritan, -84, 0.92f)),
        new(InTown, g => g.Who(Cast.RichYoungMan, -56, 0.98f, pose: Pose.Think).It(Things.MoneyBag, 72, 124).It(Things.PileOfCoins, 24, 54, -10)),

        // The sower, the mustard seed, the wheat and the weeds, the son who came home
        new(OnField, g => g.Who(Cast.Sower, -52, 0.98f).It(Things.Sprout, 58, 84).It(Things.Sprout, 118, 52, -6)),
        new(InGarden, g => g.It(Things.MustardTree, 0, 240).It(Animals.Sparrow, -104, 60).It(Animals.BlueButterfly, -112, 54, 146).Who(Cast.GirlWithFlower, 92, 0.84f, left: true)),
        new(InWheat, g => g.It(Things.Sheaf, 78, 158).Who(Cast.Reaper, -50, 0.96f).It(Things.Weed, 6, 84, -8)),
        new(InTown, g => g.Who(new Pair(Cast.Father, Cast.YoungerSonPoor, Touch.Hug), -22, 1.02f).It(Animals.Pig, 104, 70, -8, left: true)),

        // Lazarus, the storm, on the water, Bartimaeus
        new(AmongRocks, g => g.It(Things.TombWithoutStone, 0, 188)
            .Who(Cast.LazarusInLinen, -2, 0.84f, -4, pose: Pose.Wave, mood: Mood.Laugh)
            .Who(Cast.Martha, 106, 0.74f, -6, left: true, pose: Pose.Wave)),
        new(InStorm, g => g.It(Things.Lightning, 124, 92, 140)
            .It(pen => Things.Boat(pen, () =>
            {
                // Crew draws with the same pen as the boat, so -40 is measured in the boat's own
                // drawing and not from the middle of the story, where the boat itself is set at
                // -14 and tilted by -7 degrees; the crew tilts with it. Boat takes them as a
                // callback so that it can paint them between its own parts, behind its side. Crew
                // empties both hands and leaves out the shadow, which would fall on the planks.
                // The sign of x also decides the direction: at -40 the figure isn't flipped.
                Crew(pen, Cast.Jesus, -40, Pose.Welcome);
                // Crew has no parameter for the mood, unlike Who, so it's set on the figure
                // itself. The with expression makes a changed copy and leaves Cast.Thomas as he is
                // for other pictures. Crew then copies him once more to empty his hands, and the
                // mood is kept, as only InRight and InLeft are replaced. Since 66 is above 0 he is
                // flipped and so turned towards the other one at -40; a place left of the middle
                // would turn him away.
                Crew(pen, Cast.Thomas with { Mood = Mood.Surprised }, 66, Pose.Cheer);
            }, sail: false), -14, 186, 6, degrees: -7)
            .Water(0, 316, 40, Mix(Lake, Night, 0.3f))),
        new(AtSea, g => g.Who(new Pair(Cast.Jesus, Cast.Peter with { Mood = Mood.Surprised }, Touch.HandInHand), 0, 0.98f, 6).It(Things.Wave, -120, 66, -8).Water(20, 270, 26)),
        new(OnRoad, g => g.Who(Cast.Jesus, -52, 0.98f, pose: Pose.Point).Who(Cast.Bartimaeus, 62, 0.94f, left: true, pose: Pose.Kneel)),

        // The talents, the Sermon on the Mount, praying, four good friends
        new(InTown, g => g.It(Things.OpenChest, 66, 132).Who(Cast.FirstServant, -62, 0.94f, pose: Pose.Cheer).It(Things.Coin, 6, 52, -6).It(Things.Coin, 126, 44, -4)),
        new(OnHill, g => g.It(Things.Rock, 0, 66).Who(Cast.Jesus, 0, 0.9f, 46, pose: Pose.Welcome)
            .Who(Cast.Children[1], -100, 0.78f, pose: Pose.Sit).Who(Cast.Children[2], 100, 0.78f, left: true, pose: Pose.Sit)
            .It(Animals.Sparrow, 104, 40, 158, left: true)),
        new(AtNight, g => g.Light(0, 90, 130).Who(Cast.Jesus, -52, 0.98f, pose: Pose.Pray).Who(Cast.PrayingChild, 58, 0.98f, left: true, pose: Pose.Pray).It(Things.OilLamp, 8, 46, -8)),
        new(InTown, g => g.Who(Cast.FourFriends[0], -114, 0.86f).Who(Cast.FourFriends[2], 118, 0.86f, left: true).It(Things.Mat, 4, 34, 62).Who(Cast.Paralytic, 20, 0.76f, 84, pose: Pose.Lie)),

        // On the mountain, the greatest, the lost sheep, the good shepherd
        new(OnHill, g => g.Light(0, 130, 168, Milk).Light(0, 130, 120).It(Things.Rock, 0, 50)
            .Who(Cast.JesusShining, 0, 1, 34, pose: Pose.Welcome)
            .Who(Cast.Peter, -110, 0.7f, -4, pose: Pose.Kneel).Who(Cast.James, 110, 0.7f, -4, left: true, pose: Pose.Kneel)),
        new(InGarden, g => g.Who(new Pair(Cast.Jesus, Cast.Children[0], Touch.OnTheArm), -34, 1.04f).It(Things.Crown, 96, 62, 4).It(Things.Sparkle, 122, 44, 76)),
        new(AmongRocks, g => g.It(Things.Thorns, 108, 116).Who(new Bearer(Cast.Shepherd, Animals.LostLamb), -18, 1.08f)),
        new(OnPasture, g => g.Who(Cast.JesusWithCrook, 4, 1.06f).It(Animals.Sheep, -98, 104).It(Animals.Lamb, 102, 88, left: true).It(Animals.Lamb, 38, 66, -14)),

        // The workers, the vine, loaves and fishes, the king's feast
        new(InVineyard, g => g.Who(Cast.Vinedresser, -76, 0.94f).Who(Cast.LateWorker, 80, 0.9f, left: true, pose: Pose.Cheer)
            .It(pen => Things.FullBasket(pen, () => pen.At(0, -70, 0.8f, () => Things.Grapes(pen, Plum))), 4, 96, -8)),
        new(InVineyard, g => g.It(Things.Vine, -6, 238).It(pen => Things.Grapes(pen, Plum), 92, 128, 4).It(Animals.Snail, -100, 54, -6)),
        new(OnPasture, g => g.Who(Cast.BoyWithLunch, -84, 1.02f).It(Things.BreadBasket, 50, 126, 16).It(Things.FishOnPlate, 62, 58, -12)),
        new(InPalace, g => g.Who(Cast.King, 0, 0.88f, 40, pose: Pose.Welcome)
            .It(pen => Things.PartyBalloon(pen, Coral), -112, 122, 100).It(pen => Things.PartyBalloon(pen, Sky), 114, 122, 92)
            .It(Things.FeastTable, 0, 104, -8)),

        // Forgiving, Pilate, Jesus is alive, Noah's ark
        new(InGarden, g => g.It(pen => Things.Heart(pen, Coral), 0, 96, 142).Who(new Pair(Cast.Master, Cast.DebtorServant with { Mood = Mood.Laugh }, Touch.Hug), 0, 0.9f, -4)),
        new(InPalace, g => g.It(Things.Column, -126, 226).It(Things.Column, 126, 226).Who(Cast.Pilate, -50, 0.92f, pose: Pose.Think).Who(Cast.Jesus, 54, 0.92f, left: true)),
        new(InMorning, g => g.Light(-30, 110, 150).It(Things.OpenTomb, -24, 180)
            .Who(Cast.Jesus, -30, 0.9f, -6, pose: Pose.Welcome, mood: Mood.Laugh)
            .Who(Cast.MaryMagdalene, 98, 0.84f, -6, left: true, pose: Pose.Cheer)),
        new(AtSea, g => g.It(Things.Rainbow, 0, 150, 96).It(Things.Ark, 0, 206, -2).It(Animals.DoveWithTwig, -110, 46, 176).Water(0, 316, 24)),

        // Babel, Joseph, baby Moses, the ten commandments
        new(InDesert, g => g.It(Things.UnfinishedTower, -34, 242).Who(Cast.BrickCarrier, 90, 0.86f, left: true)),
        new(AtNight, g => g.It(Things.Moon, -100, 82, 138).It(Things.Star, 94, 64, 166).It(Things.Star, 128, 40, 112)
            .Who(Cast.Joseph, -4, 0.98f, pose: Pose.Cheer).It(Things.Sheaf, -100, 90).It(Things.Sheaf, 100, 90)),
        new(AtRiver, g => g.Who(Cast.PharaohsDaughter, -76, 0.98f, pose: Pose.Welcome).It(Things.Reeds, 122, 168).It(Things.RiverBasket, 46, 92, 6).Water(20, 280, 24)),
        new(AmongRocks, g => g.It(Things.Tablets, 70, 138).Who(Cast.MosesWithStaff, -72, 1.02f)),

        // Jericho, Jonah, the Jordan, Samson
        new(InDesert, g => g.It(Things.CityGate, 54, 172).Who(Cast.PriestWithHorn, -78, 1).It(Things.Bricks, 112, 50, -10)),
        new(AtSea, g => g.It(Animals.GreatFish, 0, 146, 2).Who(Cast.Jonah with { InRight = null }, -8, 0.66f, 112, pose: Pose.Cheer, mood: Mood.Laugh).Water(0, 316, 36)),
        new(AtRiver, g => g.It(Things.GoldenArk, 0, 122, 48).Who(Cast.Priest, -108, 0.9f).Who(Cast.Priest, 108, 0.9f, left: true).Water(0, 310, 22)),
        new(InDesert, g => g.Who(Cast.Samson, -50, 1.1f, pose: Pose.Cheer).It(Animals.Lion, 82, 128, left: true)),

        // David, Elijah, Naaman, Solomon
        new(OnPasture, g => g.Who(Cast.Goliath, 48, 0.98f).Who(Cast.David, -92, 0.84f, pose: Pose.WindUp)),
        new(InHeaven, g => g.It(Animals.HorseOfFire, 86, 146, 22).It(Things.Chariot, -52, 122, 16).Who(Cast.Elijah, -66, 0.78f, 66, pose: Pose.Wave).It(Things.Flames, -128, 76, 6)),
        new(AtRiver, g => g.Who(Cast.NaamanHealed, 0, 1.06f, -4, pose: Pose.Cheer, mood: Mood.Laugh).Water(0, 300, 56).It(Animals.Duck, 104, 64, 30, left: true)),
        new(InPalace, g => g.It(Things.Throne, 0, 236).Who(Cast.Solomon, 0, 0.92f).It(Animals.Lion, -108, 92).It(Animals.Owl, 106, 88)),

        // Job, Saul, the unknown God, Paul at sea
        new(InDesert, g => g.It(Animals.Camel, 70, 190, left: true).Who(Cast.Job, -72, 0.98f, pose: Pose.Pray, mood: Mood.Happy).It(Animals.Lamb, 14, 66, -12)),
        new(OnRoad, g => g.Light(-50, 200, 190, Milk).Light(-50, 200, 110)
            .It(Animals.Horse, 78, 166, left: true)
            .Who(Cast.Paul with { InRight = null }, -62, 1.04f, pose: Pose.Kneel, mood: Mood.Surprised)),
        new(InTemple, g => g.It(Things.Temple, 48, 178, 8).It(Things.Altar, 86, 92, -10).Who(Cast.Paul, -78, 1, pose: Pose.Point)),
        new(InStorm, g => g.It(Things.Ship, 0, 232, 0, degrees: 5).Water(0, 316, 34, Mix(Lake, Night, 0.3f)).It(Things.Wave, -122, 72, -8)),

        // The two houses, Peter and John, the good path, into all the world
        new(OnHill, g => g.It(Things.RainCloud, 84, 84, 160).It(Things.HouseOnRock, 24, 178).Who(Cast.WiseBuilder, -98, 0.9f, pose: Pose.Wave)),
        new(InTemple, g => g.Who(Cast.Peter, -104, 0.88f, pose: Pose.Point).Who(Cast.John, 106, 0.88f, left: true).Who(Cast.ManAtTheGateHealed, 2, 0.98f, 22, pose: Pose.Cheer, mood: Mood.Laugh)),
        new(InMorning, g => g.It(Things.Signpost, 92, 172).Who(new Pair(Cast.Grandfather, Cast.Kiro, Touch.HandInHand), -46, 0.96f)),
        new(InHeaven, g => g.It(Things.Globe, 0, 176, 66)
            .Who(Cast.ChildrenOfTheWorld[0], -112, 0.84f, pose: Pose.Wave).Who(Cast.ChildrenOfTheWorld[1], 112, 0.84f, left: true, pose: Pose.Wave)
            .Who(Cast.ChildrenOfTheWorld[3], -40, 0.7f, -12).Who(Cast.ChildrenOfTheWorld[4], 42, 0.7f, -12, left: true)),
    ];

    /// <summary>
    /// Must stay below stories: static fields of a file are set from top to bottom, and above it
    /// the table would still be null and the class fail to initialise. The spread runs through the
    /// whole table at once, so all landmarks are made when the class is first set up, and later
    /// calls of Landmark only look one up. A story's Draw may therefore run while other static
    /// fields of ThemeMap, such as near or meadows, aren't set yet, since the order between the
    /// files of a partial class isn't fixed. Let it use none of them. Places are free to, as they
    /// run later, from DrawRow.
    /// </summary>
    static readonly IReadOnlyList<Picture> landmarks = [.. stories.Select(story => Pen.Draw(pen => story.Draw(new StoryGroup(pen)), StoryGroup.Room))];

    /// <summary>The people, animals and things that tell a theme's story, standing on their feet.</summary>
    public static Picture Landmark(int theme) => landmarks[theme - 1];

    /// <summary>It stands on a lake or on the sea, not on the ground.</summary>
    public static bool IsAfloat(int theme) => stories[theme - 1].Place is var place && (place == OnLake || place == AtSea || place == InStorm);

    /// <summary>In a boat, behind its side.</summary>
    static void Crew(Pen pen, Figure person, float x, Pose pose) => pen.At(x, -34, 0.98f, () => (person with { InRight = null, InLeft = null }).Draw(pen, pose, shadow: false), flip: x > 0);
}
