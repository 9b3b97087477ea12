using SkiaSharp;

namespace Engine;

/// <summary>
/// To stretch, turn or tile a picture costs the processor ten times as much as to copy it. Where something moves before a thing that
/// rests, that thing would be stretched anew in every frame. So what was drawn in the same way a few times is kept as an image of the
/// pixels that it fills in the window, and copied from then on. A graphics card doesn't need it.
/// </summary>
internal sealed class Resting
{
    const int Often = 6;

    /// <summary>Pixels, 24 MB.</summary>
    const int Room = 6_000_000;

    /// <summary>Frames after which goes what wasn't drawn in them.</summary>
    const int Patience = 30;

    /// <summary>All strokes of the last frames, and of those before.</summary>
    Dictionary<Stroke, Rest> drawn = [], before = [];
    int frames, taken;

    public void NextFrame()
    {
        if (++frames % Patience > 0) return;
        Forget(before);
        (drawn, before) = (before, drawn);
    }

    public void Forget()
    {
        Forget(drawn);
        Forget(before);
    }

    /// <summary>Draws a stroke, from its image if it has one.</summary>
    public void Draw(in Stroke stroke, SKCanvas canvas, SKPaint paint)
    {
        if (!stroke.IsCopied && ImageOf(stroke, paint) is SKImage image)
        {
            canvas.ResetMatrix();
            canvas.DrawImage(image, stroke.Area.Left, stroke.Area.Top, SKSamplingOptions.Default);
        }
        else stroke.Draw(canvas, paint);
    }

    SKImage? ImageOf(in Stroke stroke, SKPaint paint)
    {
        if (!drawn.TryGetValue(stroke, out Rest rest)) before.Remove(stroke, out rest);
        int pixels = stroke.Area.Width * stroke.Area.Height;
        if (rest.Image is null && ++rest.Times >= Often && taken + pixels <= Room)
        {
            taken += pixels;
            rest.Image = Paint(stroke, paint);
        }
        drawn[stroke] = rest;
        return rest.Image is { IsCompletedSuccessfully: true } painted ? painted.Result : null;
    }

    /// <summary>Another core does it. The recording holds the picture's own image, whatever becomes of that meanwhile.</summary>
    static Task<SKImage> Paint(in Stroke stroke, SKPaint paint)
    {
        SKRectI area = stroke.Area;
        using var recorder = new SKPictureRecorder();
        stroke.Draw(recorder.BeginRecording(area), paint);
        SKPicture recording = recorder.EndRecording();
        return Task.Run(() =>
        {
            using SKBitmap bitmap = SystemMemory.Bitmap(area.Width, area.Height);
            using (var canvas = new SKCanvas(bitmap))
            {
                canvas.Translate(-area.Left, -area.Top);
                canvas.DrawPicture(recording);
            }
            recording.Dispose();
            bitmap.SetImmutable();
            return SKImage.FromBitmap(bitmap);
        });
    }

    void Forget(Dictionary<Stroke, Rest> strokes)
    {
        foreach (var (stroke, rest) in strokes)
        {
            if (rest.Image is null) continue;
            taken -= stroke.Area.Width * stroke.Area.Height;
            rest.Image.ContinueWith(painted => painted.Result.Dispose());
        }
        strokes.Clear();
    }

    /// <param name="Times">For which the stroke was drawn until it got an image.</param>
    record struct Rest(int Times, Task<SKImage>? Image);
}
