namespace Kelmo.Tests.Games;

public static partial class EveryGameTests
{
    /// <summary>Where somebody runs and jumps seen from the side, the helping hand keeps its word, and running and jumping is enough.</summary>
    public sealed class FromSide
    {
        /// <summary>Of play; and who gains no ground for so long is stuck. Who waits for the hand each time is slower.</summary>
        const float Longest = 300, Stuck = 25, StuckWaiting = 45;

        /// <summary>The second one is a week, or a day of creation.</summary>
        public static TheoryData<string, int> Ways => new()
        {
            { "rich-young-man", 1 }, { "paralytic-platformer", 20 },
            { "creation-days", 2 }, { "creation-days", 3 }, { "creation-days", 4 }, { "creation-days", 5 }, { "creation-days", 6 },
            { "lesson-platformer", 1 }, { "lesson-platformer", 3 }, { "lesson-platformer", 12 }, { "lesson-platformer", 37 },
            { "adventure", 12 }, { "adventure", 17 }, { "adventure", 27 }, { "adventure", 35 }, { "adventure", 46 },
        };

        [Theory, MemberData(nameof(Ways)), InlineData("lesson-platformer", 1)]
        public void Who_holds_the_arrow_until_he_stands_and_then_jumps_gets_on(string game, int part)
        {
            using Play play = Open(game, part);
            GetOn(play, GameShelf.Get(game), new SimpleChild(play, GameShelf.Get(game)).Play, Stuck);
        }

        /// <summary>From eight years on he is led no further than the second lamp, and this lesson leads to and fro under roofs.</summary>
        [Fact]
        public void Who_does_so_comes_through_a_lesson_at_eight_years_too()
        {
            const float Patient = 600;
            using Play play = Open("lesson-platformer", 20);
            AppController.USER_AGE = (int)AppConstants.Age.eight_nine;
            var child = new SimpleChild(play, GameShelf.Get("lesson-platformer"));
            for (; Scenes.Find<CongratulationsController>() is null; play.Frame())
            {
                child.Play();
                Assert.True(Time.RealNow < Patient, $"After {Patient} s he is at {GameShelf.Get("lesson-platformer").Runner?.WorldPosition:0}");
            }
        }

        [Theory, MemberData(nameof(Ways))]
        public void Who_does_only_what_the_hand_shows_gets_on_and_loses_nothing_by_it(string game, int part)
        {
            using Play play = Open(game, part);
            var child = new ObedientChild(play);
            var way = new Witness(play, $"obeys in part {part}", child);
            GetOn(play, GameShelf.Get(game), child.Play, StuckWaiting);
            Assert.Empty(way.LostByObeying);
        }

        /// <summary>The arrow that he touched last decides where "jump" leads, though nothing is in the way there.</summary>
        [Theory, InlineData("rich-young-man", 1), InlineData("adventure", 12), InlineData("adventure", 35)]
        public void Who_has_only_a_mouse_and_touched_the_left_arrow_still_gets_over_what_is_before_him(string game, int part)
        {
            using Play play = Open(game, part);
            var child = new SimpleChild(play, GameShelf.Get(game));
            play.Until(() => Scenes.FindAll<PressHere>().Any(hand => hand.Shown is { Name: "Jump" }), seconds: 90, meanwhile: child.Play);
            SceneObject hero = GameShelf.Get(game).Runner!;
            float from = hero.WorldPosition.X;
            play.Up();                                                // he held the other arrow
            play.Hold(play.PlaceOf("Left"), 0.05f);
            play.Wait(0.7f);
            play.Until(() => hero.WorldPosition.X > from + 1, seconds: 10, meanwhile: () =>
            {
                play.Tap("Jump");
                play.Wait(1.5f);
            });
        }

        static Play Open(string game, int part)
        {
            Play play = Play.Game(game);
            if (game == "creation-days") Scenes.Load($"Level{part}");
            else
            {
                AppController.SELECTED_WEEK = (AppConstants.Theme)part;
                Scenes.Reload();
            }
            play.Frame();
            return play;
        }

        /// <summary>While somebody talks with him nobody gains ground, and from there he begins anew.</summary>
        static void GetOn(Play play, GameCard game, Action act, float patience)
        {
            float furthest = float.MinValue;
            string scene = "";
            for (double until = 0; Time.RealNow < Longest && Scenes.Find<CongratulationsController>() is null; play.Frame())
            {
                act();
                if (play.Scene != scene) (scene, furthest) = (play.Scene, float.MinValue);
                SceneObject? hero = play.CanTap("Jump") ? game.Runner : null;
                if (hero is null || hero.WorldPosition.X > furthest + 0.3f) (furthest, until) = (hero?.WorldPosition.X ?? float.MinValue, Time.RealNow + patience);
                Assert.True(Time.RealNow < until, $"For {patience} s nobody has got on at {game.Runner?.WorldPosition:0}");
            }
        }
    }
}
