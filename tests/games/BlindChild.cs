namespace Kelmo.Tests.Games;

/// <summary>Has one way of doing, and goes on with it whatever comes.</summary>
sealed class BlindChild(string way, Action act)
{
    const float Rests = 0.4f;

    public string Way => way;

    /// <summary>One for each way that there is in the play which is open.</summary>
    public static IEnumerable<BlindChild> All(Play play)
    {
        foreach (Key key in KeysForPlay())
        {
            yield return new($"holds {key}", () => { play.Keep(key); play.Wait(Rests); });
            yield return new($"hammers {key}", () => { play.Press(key); play.Wait(Rests); });
        }
        foreach (Vector2 place in Touchable(play).Where(it => it.Find<Button>() is not { Key: not Key.None }).Select(Middle).Distinct().Take(2).ToArray())
            yield return new($"hammers one place, {place:0}", () => { play.Tap(place); play.Wait(Rests); });
        var turns = new Dictionary<SceneObject, int>();
        yield return new("taps all that can be tapped in turn", () => TapFirst(play, by: it => turns.GetValueOrDefault(it), it => turns[it] = turns.GetValueOrDefault(it) + 1));
        yield return new("taps the nearest", () => TapFirst(play, by: it => Middle(it).LengthSquared()));
        if (Scenes.Find<DragPiece>() is not null) yield return new("brings all to the nearest place", () => DragOne(play, turns));
    }

    public void Act() => act();

    static void TapFirst(Play play, Func<SceneObject, float> by, Action<SceneObject>? tapped = null)
    {
        if (Touchable(play).OrderBy(FromTheLeft).MinBy(by) is SceneObject next)
        {
            tapped?.Invoke(next);
            play.Tap(Middle(next));
        }
        play.Wait(Rests);
    }

    static void DragOne(Play play, Dictionary<SceneObject, int> turns)
    {
        IEnumerable<DragPiece> pieces = Scenes.FindAll<DragPiece>().Where(piece => piece.canClick && play.CanTap(piece.Object)).OrderBy(piece => FromTheLeft(piece.Object));
        if (pieces.MinBy(piece => turns.GetValueOrDefault(piece.Object)) is DragPiece next
            && Scenes.FindAll<DropPlace>().Where(place => !place.IsFull).MinBy(place => Vector2.Distance(place.Object.WorldPosition, next.Object.WorldPosition)) is DropPlace place)
        {
            turns[next.Object] = turns.GetValueOrDefault(next.Object) + 1;
            play.Drag(Middle(next.Object), Camera.ToScreen(place.Object.WorldPosition));
        }
        play.Wait(Rests);
    }

    static IEnumerable<SceneObject> Touchable(Play play) =>
        Scenes.FindAll<Visual>().Where(visual => visual.Touchable && (visual as Button)?.Key != Key.Escape && play.CanTap(visual.Object)).Select(visual => visual.Object);

    /// <summary>As a child sees them. The order in which the game has made them may be the solution.</summary>
    static (float, float) FromTheLeft(SceneObject it) => (Middle(it).X, -Middle(it).Y);

    static Vector2 Middle(SceneObject it) => Camera.ToScreen(it.Find<Visual>()!.Middle);

    static Key[] KeysForPlay()
    {
        IEnumerable<Key> ofButtons = Scenes.FindAll<Button>().Where(button => button.Interactable).Select(button => button.Key);
        IEnumerable<Key> ofCross = Scenes.Find<Joystick>() is null ? [] : [Key.Left, Key.Right, Key.Up, Key.Down];
        return [.. ofButtons.Concat(ofCross).Where(key => key is Key.Left or Key.Right or Key.Up or Key.Down or Key.Space).Distinct()];
    }
}
