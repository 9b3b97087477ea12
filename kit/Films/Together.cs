namespace Kelmo.Films;

/// <summary>People of a film who touch each other, somebody with a sheep on the shoulders, a girl on wheels. They go along when they are moved.</summary>
static class Together
{
    public static readonly Living
        /// <summary>The great moment of the son who came home, as poor as he was.</summary>
        FatherAndSon = new Pair(Cast.Father, Cast.YoungerSonPoor, Touch.Hug),

        ShepherdWithLamb = new Bearer(Cast.Shepherd, Animals.LostLamb),

        /// <summary>Pulled out of the water.</summary>
        JesusAndPeter = new Pair(Cast.Jesus, Cast.Peter, Touch.HandInHand),

        /// <summary>On his way to Damascus, when he sees nothing any more.</summary>
        PaulAndHisFriend = new Pair(Cast.Paul with { Mood = Mood.Asleep }, Cast.PaulsCompanion, Touch.HandInHand),

        /// <summary>Who has just got up for the first time in his life.</summary>
        PeterAndTheMan = new Pair(Cast.Peter, Cast.ManAtTheGateHealed with { Mood = Mood.Laugh }, Touch.HandInHand),

        /// <summary>One of all who are invited to the king's feast.</summary>
        GirlInWheelchair = new Wheelchair(Cast.Children[4] with { Mood = Mood.Laugh });
}
