using System.Collections.Concurrent;
using System.Globalization;
using Kelmo.Utils.Localization;
using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>Paints small pictures of all that is shown, from the first screen to the party, and names what could bring on a seizure.</summary>
static class Flashing
{
    const int Columns = 6;

    /// <summary>Seconds of the game's time; what comes after the end is looked at, too.</summary>
    const float Longest = 1800, AfterTheEnd = 11;

    /// <param name="chosen">film, adventure, lesson or game, and after it numbers of weeks or keys of games; all when there are none.</param>
    public static void Measure(string[] chosen, Sheet sheet)
    {
        string[] weeks = [.. Enumerable.Range(1, 52).Select(it => $"{it}")], kinds = [Audience.Adventure, Audience.Game, Audience.Lesson, Audience.Film];
        var all = new List<(string Kind, string Which)>();
        foreach (string kind in chosen.Length == 0 ? kinds : [chosen[0]])
            all.AddRange((chosen.Length > 1 ? chosen[1..] : kind == Audience.Game ? GameShelf.All.Select(it => it.Key) : weeks).Select(it => (kind, it)));
        var found = new ConcurrentBag<float>();
        Console.WriteLine("flashes  area");
        SideBySide.Each(all, it =>
        {
            var seen = new Seen();
            string fault = "";
            try { seen.Watch(it.Kind, it.Which); }
            catch (PlayException end) { fault = $"; {end.Message}"; }
            found.Add(seen.Flashes);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{seen.Flashes,7:0.0} {100 * seen.Area,4:0} %  {it.Kind} {it.Which}{seen.When}{fault}"));
            if (seen.Flashes > FlashCounter.Most) seen.Save($"{it.Kind}-{it.Which}.jpg");
        }, atOnce: Environment.ProcessorCount);
        sheet.Add($"flashes in a second, most of {all.Count}", found.Max(), FlashCounter.Most, "");
    }

    /// <summary>The worst second of a story or game.</summary>
    sealed class Seen
    {
        readonly Queue<SKColor[]> second = new();
        SKColor[][] worst = [];

        public float Flashes { get; private set; }

        public float Area { get; private set; }

        public string When { get; private set; } = "";

        public void Watch(string kind, string which)
        {
            using var audience = new Audience(kind, which, LocalizationLanguage.English);
            using var eye = new FlashEye(World.Current);
            double begin = Time.RealNow, end = begin + Longest;
            audience.Play.BeforeFrame = () =>                         // a good player's one move may take many frames
            {
                if (eye.Look()) Keep(eye, () => string.Create(CultureInfo.InvariantCulture, $" after {Time.RealNow - begin:0.0} s in {audience.Play.Scene}"));
            };
            while (Time.RealNow < end)
            {
                audience.GoOn();
                if (audience.IsOver) end = Math.Min(end, Time.RealNow + AfterTheEnd);
            }
        }

        void Keep(FlashEye eye, Func<string> when)
        {
            FlashCounter counter = eye.Counter;
            SKColor[] kept = second.Count == FlashCounter.PicturesInSecond ? second.Dequeue() : new SKColor[eye.Picture.Length];
            eye.Picture.CopyTo(kept);
            second.Enqueue(kept);
            if (counter.Flashes < Flashes || (counter.Flashes == Flashes && counter.Area <= Area)) return;
            (Flashes, Area, When) = (counter.Flashes, counter.Area, when());
            if (Flashes > FlashCounter.Most) worst = [.. second.Select(it => it.ToArray())];
        }

        /// <summary>All pictures of that second, row by row.</summary>
        public void Save(string file)
        {
            var (width, height) = (FlashCounter.Width, FlashCounter.Height);
            using var sheet = new SKBitmap(Columns * width, (worst.Length + Columns - 1) / Columns * height);
            for (int i = 0; i < worst.Length; i++)
                for (int at = 0; at < width * height; at++) sheet.SetPixel(i % Columns * width + at % width, i / Columns * height + at / width, worst[i][at]);
            using SKData jpeg = sheet.Encode(SKEncodedImageFormat.Jpeg, 82);
            File.WriteAllBytes(file, jpeg.ToArray());
        }
    }
}
