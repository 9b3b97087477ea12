namespace Kelmo.Tests.Games;

/// <summary>
/// Can't read, and does only what the helping hand shows, a little later: taps where it taps, drags its way, holds what it holds. Of
/// things that hop it chooses one. Else it waits.
/// </summary>
/// <param name="watches">So many strokes it sees first, and then does them all, one after the other: also what has hopped, in its order.</param>
sealed class ObedientChild(Play play, int watches = 1)
{
    /// <summary>Seconds from seeing something to doing it. An arrow is held so long, since the hand vanishes with the press.</summary>
    const float Late = 0.7f, Holds = 0.5f;

    /// <summary>Nothing new has come for so long: then it does what it has seen.</summary>
    const float LongestWatch = 30;

    /// <summary>Further away from what it has tapped the hand is on its way to something else, and is watched on.</summary>
    const float Near = 12;

    readonly List<Stroke> strokes = [];
    readonly Dictionary<SceneObject, int> chosen = [];
    Art.PointingHand? watched;
    Hops? hops;
    SceneObject? hopped;
    double since, lastDown;
    bool wasDown;

    /// <summary>When something was shown for the last time. Pictures on a page don't count: nothing can be done there.</summary>
    public double LastShown { get; private set; } = Time.RealNow;

    /// <summary>When it last did what a hand had shown, and what that was. What hops is its own choice.</summary>
    public (double When, string What) Obeyed { get; private set; } = (double.MinValue, "");

    /// <summary>All that it has done, for who wants to know where it went wrong.</summary>
    public List<string> Diary { get; } = [];

    /// <summary>To be done in every frame.</summary>
    public void Play()
    {
        Art.PointingHand? hand = Sight.Hand();
        if (hand is not null && !Sight.IsOnPage(hand)) LastShown = Time.RealNow;
        if (hand is not null) Watch(hand);
        else if (strokes.Count >= watches) FollowOnceSeen(tip: null);
        else if (Scenes.FindAll<Hops>().FirstOrDefault(it => !it.IsOver) is Hops hopping) Watch(hopping);
        else if (strokes.Count > 0) FollowOnceSeen(tip: null);
        else (watched, hops) = (null, null);
    }

    void Watch(Art.PointingHand hand)
    {
        if (hand != watched) (watched, since, wasDown) = (hand, Time.RealNow, false);
        Vector2 tip = Camera.ToScreen(hand.Object.WorldPosition);
        if (hand.PressesWhile is not null || hand.Object.FindAbove<PressHere>() is not null)
        {
            strokes.Clear();
            if (hand.PressesWhile?.Invoke() == false) since = Time.RealNow;
            if (Time.RealNow - since < Late) return;
            bool isHeld = Sight.IsHeldAt(tip);
            Do($"{(isHeld ? "holds" : "presses")} {Sight.NameAt(tip)}", () => play.Hold(tip, isHeld ? Holds : 0.1f));
            return;
        }
        if (hand.IsDown && !wasDown) Remember(tip);
        else if (hand.IsDown)
        {
            if (Vector2.Distance(strokes[^1].To, tip) > 1 && hand.Drags) lastDown = Time.RealNow;
            strokes[^1] = strokes[^1] with { To = tip };
        }
        wasDown = hand.IsDown;
        if (!wasDown) FollowOnceSeen(tip);
    }

    /// <param name="tip">Where the hand is now; none if it has gone.</param>
    void FollowOnceSeen(Vector2? tip)
    {
        bool isEnough = Time.RealNow - lastDown > (strokes.Count < watches ? LongestWatch : Late);
        if (strokes.Count == 0 || !isEnough || (tip is Vector2 now && Vector2.Distance(now, strokes[^1].Goal) > Near)) return;
        Stroke[] seen = [.. strokes];
        Forget();
        foreach (var (from, to) in seen)
        {
            if (from.Now is not Vector2 place) continue;              // it has gone meanwhile
            if (Vector2.Distance(from.Then, to) < Near || watched?.Drags != true) Do($"taps {Sight.NameAt(place)}", () => play.Tap(place));
            else Do($"drags {Sight.NameAt(place)}", () => play.Drag(place, to, 0.8f));
        }
    }

    void Watch(Hops hopping)
    {
        LastShown = Time.RealNow;
        if (hopping != hops) (hops, since) = (hopping, Time.RealNow);
        if (watches > 1)
        {
            if (hopping.Now is SceneObject now && now != hopped) Remember(Camera.ToScreen(Room.MiddleOf(now)));
            hopped = hopping.Now;
            return;
        }
        if (Time.RealNow - since < Late) return;
        SceneObject? next = hopping.Things.Where(it => it.Alive() && play.CanTap(it)).MinBy(it => chosen.GetValueOrDefault(it));
        since = Time.RealNow;
        if (next is null) return;
        chosen[next] = chosen.GetValueOrDefault(next) + 1;
        Note($"chooses {next.Path}");
        if (Sight.IsHeldAt(Camera.ToScreen(Room.MiddleOf(next)))) play.Hold(next, Holds);
        else play.Tap(next);
    }

    void Remember(Vector2 place)
    {
        strokes.Add(new(Spot.At(place), place));
        lastDown = Time.RealNow;
    }

    void Note(string what) => Diary.Add($"{Time.RealNow,6:0.0} s {play.Scene}: {what}");

    void Do(string what, Action act)
    {
        Note(what);
        act();
        Obeyed = (Time.RealNow, what);
        Forget();
    }

    void Forget()
    {
        strokes.Clear();
        (wasDown, since) = (false, Time.RealNow);
    }

    readonly record struct Stroke(Spot From, Vector2 To)
    {
        /// <summary>Where the hand is as long as it stays with this.</summary>
        public Vector2 Goal => Vector2.Distance(From.Then, To) < Near ? From.Now ?? To : To;
    }

    /// <summary>A place on a thing, which may move on until a finger comes there.</summary>
    readonly record struct Spot(SceneObject? Thing, Vector2 Within, Vector2 Then)
    {
        public static Spot At(Vector2 screen)
        {
            Vector2 place = Camera.ToWorld(screen);
            SceneObject? thing = World.Current.Input.HitAt(place);
            return new(thing, thing is null ? default : place - thing.WorldPosition, screen);
        }

        public Vector2? Now => Thing is null ? Then : Thing.Alive() ? Camera.ToScreen(Thing.WorldPosition + Within) : null;
    }
}
