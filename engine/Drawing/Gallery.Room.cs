namespace Engine;

// What is kept, and what makes room for it.
public partial class Gallery
{
    /// <summary>Pixels, 8 MB: of images that the present scene doesn't need, so many are kept for the next one.</summary>
    const int RoomForOld = 2_000_000;

    /// <summary>
    /// Windows full of pixels. Of a long level so much is kept at once: what is still far away waits until there is room,
    /// and what was left behind makes room.
    /// </summary>
    const int RoomForScene = 20;

    /// <summary>Pixels, 80 MB: also on a large screen no more is kept than that.</summary>
    const long MostForScene = 20_000_000;

    /// <summary>Frames after which something is left behind; sooner what lies far off, since that is painted again before it is seen.</summary>
    const int LongAgo = 600, AWhileAgo = 120;

    /// <summary>Pixels, 6 MB: giving back those of a whole level would hold a frame.</summary>
    const int MostAtOnce = 1_500_000;

    /// <summary>Pixels from which on an image that the scene opened with can be left behind too. Smaller ones would only bring restlessness.</summary>
    const int Large = 400_000;

    /// <summary>What each of the scenes needs that are open now.</summary>
    readonly Dictionary<Scene, HashSet<Picture>> needed = [];

    /// <summary>How many pixels all images have that are kept now.</summary>
    internal long Pixels
    {
        get
        {
            long all = 0;
            foreach (Print print in prints.Values) all += print.Pixels;
            return all;
        }
    }

    /// <summary>Forgets images that the present scene doesn't need, those of the oldest scenes first.</summary>
    void ForgetEarlierScenes()
    {
        int room = RoomForOld;
        foreach (var (key, print) in prints.Where(p => p.Value.LastScene < scenes).OrderByDescending(p => p.Value.LastScene).ToArray())
        {
            room -= print.Pixels;
            if (room < 0) Forget(key, print);
        }
        fresh.RemoveWhere(print => print.IsGone);
    }

    /// <summary>Whether more can be painted for what is far off. If not, a little of what was left behind goes.</summary>
    bool HasRoom()
    {
        long room = Math.Min((long)RoomForScene * window.Width * window.Height, MostForScene) - Pixels;
        return room >= 0 || room + MakeRoom(Math.Min(-room, MostAtOnce)) >= 0;
    }

    /// <summary>First what earlier scenes have left, then what was seen longest ago.</summary>
    /// <returns>How many pixels are free now.</returns>
    long MakeRoom(long pixels)
    {
        long left = 0;
        foreach (var (key, print) in prints.Where(p => IsBehind(p.Value)).OrderBy(p => (p.Value.LastScene, p.Value.LastFrame)).ToArray())
        {
            if (left >= pixels) break;
            left += print.Pixels;
            Forget(key, print);
        }
        return left;
    }

    /// <summary>What isn't seen now makes room at once, if any is needed.</summary>
    internal void LeaveBehind(Belongings.Needs needs) => LeaveBehind(needs.Pictures);

    /// <summary>Gives back at once what only this shows, whether room is short or not: there may be much more of the kind.</summary>
    internal void Forget(Belongings.Needs needs)
    {
        HashSet<Picture> left = needs.Pictures;
        foreach (var (key, print) in prints.ToArray())
            if (left.Contains(key.Item1) && print.LastFrame < frames) Forget(key, print);
    }

    /// <summary>It is closed, and others stay open: one level after the other, before the same buttons.</summary>
    internal void LeaveBehind(Scene closed)
    {
        if (!needed.Remove(closed, out HashSet<Picture>? left)) return;
        foreach (HashSet<Picture> still in needed.Values) left.ExceptWith(still);
        LeaveBehind(left);
    }

    void LeaveBehind(HashSet<Picture> left)
    {
        foreach (var (key, print) in prints)
            if (left.Contains(key.Item1)) print.IsReplaced = true;
    }

    bool IsBehind(Print print)
    {
        if (print.LastScene < scenes) return true;
        if (print.IsReplaced) return print.LastFrame < frames - 2;
        return (print.IsFarOff || print.Pixels > Large) && print.LastFrame > 0 && print.LastFrame < frames - (print.IsFarOff ? AWhileAgo : LongAgo);
    }

    /// <summary>For pictures that are gone for good: the last text of a label, a drawing before its next area was coloured.</summary>
    public void Forget(Picture picture)
    {
        foreach (var key in prints.Keys.Where(k => k.Item1 == picture).ToArray()) Forget(key, prints[key]);
    }

    void Forget((Picture, int) key, Print print)
    {
        print.Dispose();
        prints.Remove(key);
    }
}
